import { answerTo } from './answerTo'
import { type JsonObject, keyOf, listOf, type RecordOf, record } from './record'
import { tournamentFromJson, type UniqueTournament } from './records/competition'
import {
  type StatisticsSeason,
  statisticsSeasonFromJson,
  uniqueTournamentSeasonsFromJson,
} from './records/season'
import { statisticsFromJson, topPlayersFromJson } from './records/statistics'
import { path } from './request'

export const tournamentSeasonsFromJson = record({
  tournament: tournamentFromJson,
  seasons: listOf(statisticsSeasonFromJson),
})
export type TournamentSeasons = RecordOf<typeof tournamentSeasonsFromJson>

/** A season with the league, group or stage in which the team played it. */
type TeamSeason = StatisticsSeason & Pick<TournamentSeasons, 'tournament'>

/** "98/99" begins in 1998, "2024" in 2024. */
function firstYear({ year }: StatisticsSeason): number {
  const first = Number.parseInt(year ?? '', 10)
  return first < 100 ? first + (first > 50 ? 1900 : 2000) : first
}

/** The service's ids grow with time, but for those of old seasons, which it added later. */
const isOld = (season: StatisticsSeason) => firstYear(season) < 2000

const newestFirst = (a: StatisticsSeason, b: StatisticsSeason) =>
  Number(isOld(a)) - Number(isOld(b)) || (b.id ?? 0) - (a.id ?? 0)

/** All seasons of a competition under one entry, in whatever leagues and groups the team was. */
function standingsSeasons(body: JsonObject) {
  const competitions: {
    uniqueTournament: UniqueTournament | null
    seasons: TeamSeason[]
  }[] = []
  const entries = keyOf(body, 'tournamentSeasons', listOf(tournamentSeasonsFromJson))
  for (const { tournament, seasons } of entries) {
    const uniqueTournament = tournament?.uniqueTournament ?? null
    const ofTournament = seasons.map((season) => ({ ...season, tournament }))
    const known = competitions.find((each) => each.uniqueTournament?.id === uniqueTournament?.id)
    if (known) known.seasons.push(...ofTournament)
    else competitions.push({ uniqueTournament, seasons: ofTournament })
  }
  for (const { seasons } of competitions) seasons.sort(newestFirst)
  return competitions
}

/** The competitions and seasons in whose tables a team stands. */
export const teamStandingsSeasons = (id: number) =>
  answerTo(path`/team/${id}/standings/seasons`, standingsSeasons)

const statisticsSeasons = (body: JsonObject) =>
  keyOf(body, 'uniqueTournamentSeasons', listOf(uniqueTournamentSeasonsFromJson))

/** Those of which the team itself has statistics. */
export const teamStatisticsSeasons = (id: number) =>
  answerTo(path`/team/${id}/team-statistics/seasons`, statisticsSeasons)

/** Those of which its players have statistics. */
export const teamPlayerSeasons = (id: number) =>
  answerTo(path`/team/${id}/player-statistics/seasons`, (body) =>
    statisticsSeasons(body).filter(({ seasons }) => seasons.length),
  )

const seasonPath = (id: number, competitionId: number, seasonId: number) =>
  path`/team/${id}/unique-tournament/${competitionId}/season/${seasonId}`

/** What a team did in a season, in totals. */
export const teamStatistics = (...season: Parameters<typeof seasonPath>) =>
  answerTo(`${seasonPath(...season)}/statistics/overall`, (body) =>
    keyOf(body, 'statistics', statisticsFromJson),
  )

/** The best players of a team in a season. */
export const teamTopPlayers = (...season: Parameters<typeof seasonPath>) =>
  answerTo(`${seasonPath(...season)}/top-players/overall`, (body) =>
    keyOf(body, 'topPlayers', topPlayersFromJson),
  )
