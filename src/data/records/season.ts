import { flag, integer, listOf, type RecordOf, record, text } from '../record'
import { uniqueTournamentFromJson } from './competition'

export const seasonFromJson = record({ name: text, year: text, editor: flag, id: integer })
export type Season = RecordOf<typeof seasonFromJson>

export const statisticsSeasonFromJson = record(
  { name: text, year: text, id: integer },
  { editor: flag },
)
export type StatisticsSeason = RecordOf<typeof statisticsSeasonFromJson>

/** A competition with those of its seasons that have statistics of a player or a team. */
export const uniqueTournamentSeasonsFromJson = record({
  uniqueTournament: uniqueTournamentFromJson,
  seasons: listOf(statisticsSeasonFromJson),
})
export type UniqueTournamentSeasons = RecordOf<typeof uniqueTournamentSeasonsFromJson>
