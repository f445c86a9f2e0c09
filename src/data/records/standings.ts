import { anyList, integer, listOf, type Reader, type RecordOf, record, text } from '../record'
import { standingsTeamFromJson } from './team'

/** A zone of the table, such as relegation. */
export const promotionFromJson = record({ text, id: integer })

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

/** The rows of a table. One that can't be read stays as an empty one: the others keep their places. */
export const standingsRowsFromJson: Reader<readonly StandingsRow[]> = (json) => {
  const readable = listOf(standingsRowFromJson)(json)
  const all = anyList(json)
  return readable.length === all.length ? readable : all.map(rowOrEmpty)
}

function rowOrEmpty(json: unknown): StandingsRow {
  try {
    return standingsRowFromJson(json)
  } catch {
    return standingsRowFromJson({})
  }
}
