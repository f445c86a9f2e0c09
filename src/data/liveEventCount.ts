import { queryOptions } from '@tanstack/react-query'
import { integer, keyOf, record, required } from './record'
import { dataOf, request } from './request'

const footballFromJson = record({ live: required(integer) })

const fetchLiveEventCount = (signal?: AbortSignal) =>
  request(
    '/sport/-18000/event-count',
    (body) => keyOf(body, 'football', footballFromJson).live,
    0,
    {
      signal,
    },
  )

/** How many matches are live; asked once, when the app starts. */
export const liveEventCount = queryOptions({
  queryKey: ['events', 'live', 'count'],
  queryFn: ({ signal }) => dataOf(fetchLiveEventCount(signal)),
  staleTime: Number.POSITIVE_INFINITY,
})
