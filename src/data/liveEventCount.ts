/*
 * Asks the service how many football matches are live now, and asks again at the period set for
 * the live count.
 */
import { queryOptions } from '@tanstack/react-query'
import { dayOf, offsetOn, usualOffset } from './day'
import { integer, type JsonObject, keyOf, record, required } from './record'
import { periods, refreshEvery } from './refreshEvery'
import { dataOf, path, request } from './request'

const footballFromJson = record({ live: required(integer) })
/**
 * A body without football, or one whose football lacks live, throws here: a missing number never
 * counts as 0.
 */
const countFromJson = (body: JsonObject) => keyOf(body, 'football', footballFromJson).live

const countPath = (offset: number) => path`/sport/${offset}/event-count`

/** How many matches are live. The offset is that of the day on which it is asked. */
export const liveEventCount = queryOptions({
  queryKey: ['live event count'],
  queryFn: ({ signal }) =>
    dataOf(
      request<number | null>(countPath(offsetOn(dayOf(Date.now()))), countFromJson, null, {
        signal,
        otherwise: countPath(usualOffset),
      }),
    ),
  staleTime: 0,
  ...refreshEvery(periods.liveCount),
})
