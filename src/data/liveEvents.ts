import { answerTo } from './answerTo'
import { eventsOf } from './records/event'
import { periods, refreshEvery } from './refreshEvery'

/** How often what is live is asked for again while it is looked at. */
export const liveRefresh = { staleTime: 0, ...refreshEvery(periods.live) }

/** All matches that are running now. */
export const liveEvents = {
  ...answerTo('/sport/football/events/live', eventsOf),
  ...liveRefresh,
}
