import { queryOptions } from '@tanstack/react-query'
import type { JsonObject } from './record'
import type { Event } from './records/event'
import { refreshEvery } from './refreshEvery'
import { dataOf, request } from './request'

/** How often everything on the page of a live match is asked for again. */
export const matchRefresh = { staleTime: 0, ...refreshEvery(15_000) }

export const isLive = ({ status }: Event) => status?.type === 'inprogress'

/** Only then does a match have a score, incidents and statistics. */
export const hasBegun = (event: Event) => isLive(event) || event.status?.type === 'finished'

/**
 * A query for one of the things that belong to a match, such as its line-ups. It keeps asking while
 * the match is live; each has its own answer, so that none waits for another.
 */
export function matchPart<T>(
  event: Event,
  name: string,
  path: string,
  read: (body: JsonObject) => T,
) {
  return queryOptions({
    queryKey: ['event', event.id, name],
    queryFn: async ({ signal }) =>
      (await dataOf(request<T | null>(path, read, null, { signal }))) as T,
    ...(isLive(event) && matchRefresh),
  })
}
