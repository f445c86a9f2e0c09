import { matchPart } from './matchPart'
import { integer, listOf, type RecordOf, record, required, text } from './record'
import type { Event } from './records/event'
import { path } from './request'

const teamFormFromJson = record({
  /** The team's place in its league. */
  position: integer,
  /** "W", "D" or "L" for each of its last matches. */
  form: listOf(text),
  avgRating: text,
  /** Its points in the league. */
  value: text,
})
export type TeamForm = RecordOf<typeof teamFormFromJson>

const pregameFormFromJson = record({
  homeTeam: required(teamFormFromJson),
  awayTeam: required(teamFormFromJson),
})

/** How both teams come into a match; only there before it starts. */
export const pregameForm = (event: Event) =>
  matchPart(event, path`/event/${event.id}/pregame-form`, pregameFormFromJson)
