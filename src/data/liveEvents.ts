import { queryOptions } from '@tanstack/react-query'
import { type Event, eventsOf } from './records/event'
import { refreshEvery } from './refreshEvery'
import { dataOf, request } from './request'

/** How often what is live is asked for again while it is looked at. */
export const liveRefresh = { staleTime: 0, ...refreshEvery(12_000) }

const fetchLiveEvents = (signal?: AbortSignal) =>
  request<readonly Event[]>('/sport/football/events/live', eventsOf, [], { signal })

/** All matches that are running now. */
export const liveEvents = queryOptions({
  queryKey: ['events', 'live'],
  queryFn: ({ signal }) => dataOf(fetchLiveEvents(signal)),
  ...liveRefresh,
})
