import { matchPart } from './matchPart'
import { integer, type RecordOf, record } from './record'
import type { Event } from './records/event'
import { path } from './request'

const duelFromJson = record({ homeWins: integer, draws: integer, awayWins: integer })
export type Duel = RecordOf<typeof duelFromJson>

const headToHeadFromJson = record({ teamDuel: duelFromJson, managerDuel: duelFromJson })

/** How the two teams, and their managers, have fared against each other. */
export const headToHead = (event: Event) =>
  matchPart(event, path`/event/${event.id}/h2h`, headToHeadFromJson)
