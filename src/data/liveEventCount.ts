import { answerTo } from './answerTo'
import { integer, keyOf, record, required } from './record'

const footballFromJson = record({ live: required(integer) })

/** How many matches are live; asked once, when the app starts. */
export const liveEventCount = {
  ...answerTo(
    '/sport/-18000/event-count',
    (body) => keyOf(body, 'football', footballFromJson).live,
  ),
  staleTime: Number.POSITIVE_INFINITY,
}
