import { answerTo } from './answerTo'
import type { JsonObject } from './record'
import { type Event, phaseOf } from './records/event'
import { periods, refreshEvery } from './refreshEvery'

/** How often everything on the page of a live match is asked for again. */
export const matchRefresh = { staleTime: 0, ...refreshEvery(periods.match) }

/**
 * A query for one of the things that belong to a match, such as its line-ups. It keeps asking
 * until the match is over; each has its own answer, so that none waits for another.
 */
export const matchPart = <T>(event: Event, path: string, read: (body: JsonObject) => T) => ({
  ...answerTo(path, read),
  ...(phaseOf(event) === 'running' && matchRefresh),
})
