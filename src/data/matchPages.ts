import { type InfiniteData, infiniteQueryOptions } from '@tanstack/react-query'
import { keyOfPath } from './answerTo'
import { longestWait, quietTimeOf } from './event'
import { queryClient } from './queryClient'
import { flag, type JsonObject, keyOf } from './record'
import { eventsOf } from './records/event'
import { periods, refreshEvery } from './refreshEvery'
import { dataOf, request } from './request'

const pageFromJson = (body: JsonObject) => ({
  /** The oldest first, in both directions. */
  events: eventsOf(body),
  hasNextPage: keyOf(body, 'hasNextPage', flag),
})
type MatchPage = ReturnType<typeof pageFromJson>

const minute = 60_000
/** For so long a list holds in which no match runs, also where one should have begun long ago. */
const calm = 5 * minute
const { refetchInterval } = refreshEvery(periods.matches)

const eventsIn = (data: InfiniteData<MatchPage> | undefined) =>
  data?.pages.flatMap(({ events }) => events) ?? []

const keyOfPages = (path: string, direction: 'last' | 'next') => [
  ...keyOfPath(path),
  direction,
  'pages',
]

/** A match that is over leaves the coming ones: before it does, it stands among the past ones. */
async function seeOff(path: string, { events }: MatchPage) {
  const known = queryClient.getQueryData<InfiniteData<MatchPage>>(keyOfPages(path, 'next'))
  const staying = new Set(events.map(({ id }) => id))
  if (known?.pages[0]?.events.every(({ id }) => staying.has(id)) ?? true) return
  await queryClient.refetchQueries({ queryKey: keyOfPages(path, 'last') }, { cancelRefetch: false })
}

/**
 * The matches of a team or a season, page by page: from the latest one back, or from the next one
 * on. A page that fails is asked for again, and counts only when it has arrived. While a match runs,
 * its score is kept up.
 */
export const matchPages = (path: string, direction: 'last' | 'next') =>
  infiniteQueryOptions({
    queryKey: keyOfPages(path, direction),
    queryFn: async ({ pageParam, signal }) => {
      const answer = request<MatchPage | null>(
        `${path}/${direction}/${pageParam}`,
        pageFromJson,
        null,
        { signal },
      )
      const page = await dataOf(answer)
      if (direction === 'next' && pageParam === 0) await seeOff(path, page)
      return page
    },
    initialPageParam: 0,
    getNextPageParam: ({ hasNextPage }: MatchPage, _pages, page: number) =>
      hasNextPage ? page + 1 : null,
    retry: 2,
    staleTime: ({ state }) => (quietTimeOf(eventsIn(state.data)) ? calm : 0),
    refetchInterval: (query) => {
      const quiet = quietTimeOf(eventsIn(query.state.data))
      if (quiet === 0) return refetchInterval(query)
      return quiet < longestWait && Math.max(calm, quiet)
    },
  })
