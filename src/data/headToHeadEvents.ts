import { answerTo } from './answerTo'
import { type Event, eventsOf } from './records/event'
import { path } from './request'

/** The earlier meetings of the two teams of a match. A match without `customId` has none. */
export const headToHeadEvents = ({ customId }: Event) => ({
  ...answerTo(path`/event/${customId ?? ''}/h2h/events`, eventsOf),
  enabled: !!customId,
})
