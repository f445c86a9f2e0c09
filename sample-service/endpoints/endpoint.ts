export interface Asked {
  /** The time of the sample world, in seconds since 1970. */
  now: number
  query: URLSearchParams
  /** Where the service was asked: videos and their pictures stand there too. */
  origin: string
}

/** Gets the parts of the path that stand in braces; null means 404. */
export type Endpoint = (asked: Asked, ...parts: string[]) => object | null

/** By path, without "/api/v1": `'/event/{id}': ({ now }, id) => ...` */
export type Endpoints = Record<string, Endpoint>

/** Hands on what a thing answers, or null when there is no such thing. */
export const found = <T, A>(thing: T | null | undefined, answer: (thing: T) => A): A | null =>
  thing == null ? null : answer(thing)
