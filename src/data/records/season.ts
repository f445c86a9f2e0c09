import { anyList, flag, integer, listOf, optional, type RecordOf, record, text } from '../record'
import { tournamentFromJson, uniqueTournamentFromJson } from './competition'
import { newcomerTeamFromJson } from './team'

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
export const teamUniqueTournamentSeasonsFromJson = uniqueTournamentSeasonsFromJson
export type UniqueTournamentSeasons = RecordOf<typeof uniqueTournamentSeasonsFromJson>
export type TeamStatisticsSeasons = UniqueTournamentSeasons

export const tournamentSeasonsFromJson = record({
  tournament: tournamentFromJson,
  seasons: listOf(statisticsSeasonFromJson),
})
export type TournamentSeasons = RecordOf<typeof tournamentSeasonsFromJson>

/** Totals over the matches of one season, and the teams that are new in it. */
export const seasonInfoFromJson = record(
  {
    goals: integer,
    homeTeamWins: integer,
    awayTeamWins: integer,
    draws: integer,
    yellowCards: integer,
    redCards: integer,
    newcomersUpperDivision: optional(listOf(newcomerTeamFromJson)),
    newcomersLowerDivision: optional(listOf(newcomerTeamFromJson)),
    id: integer,
  },
  { newcomersOther: anyList, numberOfCompetitors: integer, hostCountries: anyList },
)
export type SeasonInfo = RecordOf<typeof seasonInfoFromJson>
