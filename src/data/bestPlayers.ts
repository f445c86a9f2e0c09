import { matchPart } from './matchPart'
import { integer, type RecordOf, record, required, text } from './record'
import type { Event } from './records/event'
import { path } from './request'

const bestPlayerFromJson = record({
  player: record({ id: integer, shortName: text }),
  /** His rating, such as "8.4". */
  value: text,
})
export type BestPlayer = RecordOf<typeof bestPlayerFromJson>

const bestPlayersFromJson = record({
  bestHomeTeamPlayer: required(bestPlayerFromJson),
  bestAwayTeamPlayer: required(bestPlayerFromJson),
})

/** The best player of each team, once a match has begun. */
export const bestPlayers = (event: Event) =>
  matchPart(event, path`/event/${event.id}/best-players`, bestPlayersFromJson)
