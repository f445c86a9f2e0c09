import { infiniteQueryOptions } from '@tanstack/react-query'
import { keyOfPath } from './answerTo'
import { flag, type JsonObject, keyOf } from './record'
import { eventsOf } from './records/event'
import { dataOf, request } from './request'

const pageFromJson = (body: JsonObject) => ({
  /** The oldest first, in both directions. */
  events: eventsOf(body),
  hasNextPage: keyOf(body, 'hasNextPage', flag),
})
type MatchPage = ReturnType<typeof pageFromJson>

/**
 * The matches of a team or a season, page by page: from the latest one back, or from the next one
 * on. A page that fails is asked for again, and counts only when it has arrived.
 */
export const matchPages = (path: string, direction: 'last' | 'next') =>
  infiniteQueryOptions({
    queryKey: [...keyOfPath(path), direction, 'pages'],
    queryFn: ({ pageParam, signal }) =>
      dataOf(
        request<MatchPage | null>(`${path}/${direction}/${pageParam}`, pageFromJson, null, {
          signal,
        }),
      ),
    initialPageParam: 0,
    getNextPageParam: ({ hasNextPage }: MatchPage, _pages, page: number) =>
      hasNextPage ? page + 1 : null,
    retry: 2,
  })
