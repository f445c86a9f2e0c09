import { queryOptions } from '@tanstack/react-query'
import type { JsonObject } from './record'
import { type Event, isLive } from './records/event'
import { refreshEvery } from './refreshEvery'
import { dataOf, request } from './request'

/** How often everything on the page of a live match is asked for again. */
export const matchRefresh = { staleTime: 0, ...refreshEvery(15_000) }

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
    queryFn: ({ signal }) => dataOf(request<T | null>(path, read, null, { signal })),
    ...(isLive(event) && matchRefresh),
  })
}
