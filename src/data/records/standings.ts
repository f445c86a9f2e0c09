import { anyList, integer, type RecordOf, record, text } from '../record'
import { standingsTeamFromJson } from './team'

/** A zone of the table, such as relegation. */
export const promotionFromJson = record({ text, id: integer })
export type Promotion = RecordOf<typeof promotionFromJson>

/** Rows come in table order and do not hold their place. */
export const standingsRowFromJson = record(
  {
    team: standingsTeamFromJson,
    promotion: promotionFromJson,
    matches: integer,
    wins: integer,
    scoresFor: integer,
    scoresAgainst: integer,
    id: integer,
    losses: integer,
    draws: integer,
    points: integer,
  },
  { descriptions: anyList, position: integer },
)
export type StandingsRow = RecordOf<typeof standingsRowFromJson>
