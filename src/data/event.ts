import { queryOptions } from '@tanstack/react-query'
import { isLive, matchRefresh } from './matchPart'
import { keyOf } from './record'
import { type Event, eventFromJson } from './records/event'
import { dataOf, path, request } from './request'

const fetchEvent = (id: number, signal?: AbortSignal) =>
  request<Event | null>(path`/event/${id}`, (body) => keyOf(body, 'event', eventFromJson), null, {
    signal,
  })

/** A match that should have begun may begin at any moment. */
const isDue = ({ status, startTimestamp }: Event) =>
  status?.type === 'notstarted' &&
  startTimestamp !== null &&
  Math.abs(startTimestamp * 1000 - Date.now()) < 3_600_000

/** One match, whole. While it is live or about to be, it is asked for again and again. */
export const eventQuery = (id: number) =>
  queryOptions({
    queryKey: ['event', id],
    queryFn: async ({ signal }) => (await dataOf(fetchEvent(id, signal))) as Event,
    staleTime: 0,
    refetchInterval: ({ state: { data } }) =>
      !!data && (isLive(data) || isDue(data)) && matchRefresh,
  })
