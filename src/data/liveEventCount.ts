import { answerTo } from './answerTo'
import { dayOf, offsetOn, usualOffset } from './day'
import { integer, keyOf, record, required } from './record'
import { path } from './request'

const footballFromJson = record({ live: required(integer) })

const countPath = (offset: number) => path`/sport/${offset}/event-count`

/** How many matches are live; asked once, when the app starts. */
export const liveEventCount = {
  ...answerTo(
    countPath(offsetOn(dayOf(Date.now()))),
    (body) => keyOf(body, 'football', footballFromJson).live,
    countPath(usualOffset),
  ),
  staleTime: Number.POSITIVE_INFINITY,
}
