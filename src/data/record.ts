export type JsonObject = { readonly [key: string]: unknown }

/** Turns a value out of a decoded answer, never null, into what the app uses, or throws. */
export type Reader<T> = (json: unknown) => T

/** A reader that also knows what a missing value means; with any other reader, missing is null. */
interface CompleteReader<T> extends Reader<T> {
  whenMissing: () => T
}

type Fields = Readonly<Record<string, Reader<unknown>>>
type ValueOf<R> =
  R extends CompleteReader<infer T> ? T : R extends Reader<infer T> ? T | null : never

/** What a reader returns: `type Score = RecordOf<typeof scoreFromJson>`. */
export type RecordOf<R extends Reader<unknown>> = ReturnType<R>

/** A value of the wrong kind, and the path to it: "events[3].homeTeam.id: expected a whole number". */
class ReadError extends TypeError {
  constructor(
    readonly path: string,
    readonly problem: string,
  ) {
    super(path ? `${path}: ${problem}` : problem)
  }
}

function fail(problem: string): never {
  throw new ReadError('', problem)
}

/** Puts the key or index of the value that failed in front of the path of its error. */
function below(place: string | number, error: unknown) {
  if (!(error instanceof ReadError)) return error
  const { path, problem } = error
  const start = typeof place === 'number' ? `[${place}]` : place
  return new ReadError(start + (path && path[0] !== '[' ? `.${path}` : path), problem)
}

export const text: Reader<string> = (json) =>
  typeof json === 'string' ? json : fail('expected a text')

/** Anything that can be shown as it is, such as a number where a text is usual. */
export const anyText: Reader<string> = (json) =>
  typeof json === 'object' ? fail('expected a text') : String(json)

/** JSON has one kind of number, so 7.0 is 7 here, and 7 is a good `real`. */
export const integer: Reader<number> = (json) =>
  Number.isInteger(json) ? (json as number) : fail('expected a whole number')

export const real: Reader<number> = (json) =>
  Number.isFinite(json) ? (json as number) : fail('expected a number')

/** In seconds: all of football lies between 1840 and 2100. */
const farthest = Date.UTC(2100, 0) / 1000

/** A moment in seconds since 1970; null for a number that stands for an unknown one. */
export const timestamp: Reader<number | null> = (json) => {
  const seconds = integer(json)
  return Math.abs(seconds) < farthest ? seconds : null
}

/** A number, also one that was sent as a text. */
export const anyNumber: Reader<number> = (json) =>
  real(typeof json === 'string' ? Number.parseFloat(json) : json)

export const flag: Reader<boolean> = (json) =>
  typeof json === 'boolean' ? json : fail('expected true or false')

export const anyObject: Reader<JsonObject> = (json) =>
  typeof json === 'object' && json !== null && !Array.isArray(json)
    ? (json as JsonObject)
    : fail('expected an object')

export const anyList: Reader<readonly unknown[]> = (json) =>
  Array.isArray(json) ? json : fail('expected a list')

/**
 * Hands over each part that can be read: one odd entry doesn't cost the reader all the others.
 * Where none can be read, the whole fails as its first part did.
 */
function readParts<Place extends string | number, T>(
  places: Iterable<Place>,
  read: (place: Place) => T,
  keep: (place: Place, part: T) => void,
) {
  const errors: unknown[] = []
  let isEmpty = true
  for (const place of places) {
    try {
      keep(place, read(place))
      isEmpty = false
    } catch (error) {
      errors.push(below(place, error))
    }
  }
  if (errors.length && isEmpty) throw errors[0]
  for (const error of errors) console.debug(`Left out: ${error}`)
}

/** A missing list is an empty one. */
export function listOf<T>(read: Reader<T>): CompleteReader<readonly T[]> {
  const readList = (json: unknown) => {
    const items = anyList(json)
    const good: T[] = []
    readParts(
      items.keys(),
      (index) => read(items[index]),
      (_, item) => good.push(item),
    )
    return good
  }
  return Object.assign(readList, { whenMissing: () => [] })
}

/** What may be missing without harm counts as missing where it can't be read. */
export function optional<R extends Reader<unknown>>(read: R) {
  const nothing = () => whenMissing(read) as ValueOf<R>
  const readOrNot = (json: unknown) => {
    try {
      return read(json) as ValueOf<R>
    } catch (error) {
      console.debug(`Left out: ${error}`)
      return nothing()
    }
  }
  return Object.assign(readOrNot, { whenMissing: nothing })
}

/** Fails where the value is missing. */
export function required<T>(read: Reader<T>): CompleteReader<T> {
  return Object.assign((json: unknown) => read(json), { whenMissing: () => fail('is missing') })
}

/** Reads one key that must be there: `keyOf(body, 'events', listOf(eventFromJson))`. */
export function keyOf<T>(json: JsonObject, key: string, read: Reader<T>): T {
  try {
    return json[key] == null ? fail('is missing') : read(json[key])
  } catch (error) {
    throw below(key, error)
  }
}

/** An object from keys that no one can list, such as ids, to values of one kind. */
export function mapOf<T>(read: Reader<T>): Reader<Readonly<Record<string, T>>> {
  return (json) => {
    const object = anyObject(json)
    const good: [string, T][] = []
    readParts(
      Object.keys(object),
      (key) => (object[key] === null ? fail('is missing') : read(object[key])),
      (key, part) => good.push([key, part]),
    )
    return Object.fromEntries(good)
  }
}

/**
 * Declares a record: the keys that it keeps, and the keys whose kind is only tested.
 * Its reader ignores all other keys.
 *
 * @__NO_SIDE_EFFECTS__
 */
export function record<Kept extends Fields>(kept: Kept, tested: Fields = {}) {
  const fields = [
    ...Object.entries(kept).map(([key, read]) => ({ key, read, isKept: true })),
    ...Object.entries(tested).map(([key, read]) => ({ key, read, isKept: false })),
  ]
  // A copy of this has all its keys at once, which keeps records of many keys small and fast.
  const blank = Object.fromEntries(Object.keys(kept).map((key) => [key, null as unknown]))

  return (json: unknown) => {
    const object = anyObject(json)
    const result = { ...blank }
    let place = ''
    try {
      for (const { key, read, isKept } of fields) {
        place = key
        const value = object[key] ?? null
        const known = value === null ? whenMissing(read) : read(value)
        if (isKept) result[key] = known
      }
    } catch (error) {
      throw below(place, error)
    }
    return result as { readonly [Key in keyof Kept]: ValueOf<Kept[Key]> }
  }
}

/**
 * A record whose place in a list says something: it is always there. What of it can't be read counts
 * as missing.
 */
export function looseRecord<Kept extends Fields>(kept: Kept) {
  const fields = Object.entries(kept).map(([key, read]) => [key, optional(read)])
  const read = record(Object.fromEntries(fields) as Kept)
  return (json: unknown) => read({ ...(json as object) })
}

const whenMissing = (read: Reader<unknown> | CompleteReader<unknown>) =>
  'whenMissing' in read ? read.whenMissing() : null
