import { answerTo } from './answerTo'
import type { CompetitionSeason } from './competitionSeason'
import { type JsonObject, keyOf, listOf, type RecordOf, real, record, required } from './record'
import { type Event, eventFromJson } from './records/event'
import { uniqueTournamentSeasonsFromJson } from './records/season'
import { path } from './request'

/** The competitions, each with its seasons, in which a player has statistics. */
export const playerSeasons = (id: number) =>
  answerTo(path`/player/${id}/statistics/seasons`, (body) =>
    keyOf(body, 'uniqueTournamentSeasons', listOf(uniqueTournamentSeasonsFromJson)),
  )

const seasonPath = (id: number, { competitionId, seasonId }: CompetitionSeason) =>
  path`/player/${id}/unique-tournament/${competitionId}/season/${seasonId}`

/** Totals over a season; the service leaves out what it doesn't count. */
const seasonStatisticsFromJson = record({
  appearances: real,
  minutesPlayed: real,
  offsides: real,
  goals: real,
  expectedGoals: real,
  totalShots: real,
  bigChancesMissed: real,
  assists: real,
  touches: real,
  interceptions: real,
  tackles: real,
  ballRecovery: real,
  penaltyConceded: real,
  yellowCards: real,
  yellowRedCards: real,
  redCards: real,
})
export type PlayerSeasonStatistics = RecordOf<typeof seasonStatisticsFromJson>

export const playerSeasonStatistics = (id: number, season: CompetitionSeason) =>
  answerTo(`${seasonPath(id, season)}/statistics/overall`, (body) =>
    keyOf(body, 'statistics', seasonStatisticsFromJson),
  )

const ratedMatchFromJson = record({ event: required(eventFromJson), rating: real })

const matchesFromJson = (body: JsonObject): readonly Event[] =>
  keyOf(body, 'lastRatings', listOf(ratedMatchFromJson)).map(({ event, rating }) => ({
    ...event,
    points: rating,
  }))

/** A player's matches of a season with his ratings, the newest first. */
export const playerSeasonMatches = (id: number, season: CompetitionSeason) =>
  answerTo(`${seasonPath(id, season)}/last-ratings`, matchesFromJson)
