import { matchPart } from './matchPart'
import { anyText, listOf, type RecordOf, record, text } from './record'
import type { Event } from './records/event'
import { path } from './request'

const streakFromJson = record({
  name: text,
  value: anyText,
  /** "home", "away" or "both". */
  team: text,
})
export type Streak = RecordOf<typeof streakFromJson>

const teamStreaksFromJson = record({
  general: listOf(streakFromJson),
  head2head: listOf(streakFromJson),
})

/** What the two teams have done many times in a row, in all matches and against each other. */
export const teamStreaks = (event: Event) =>
  matchPart(event, path`/event/${event.id}/team-streaks`, teamStreaksFromJson)
