import { answerTo } from './answerTo'
import type { CompetitionSeason } from './competitionSeason'
import { anyNumber, type JsonObject, keyOf, listOf, optional, record, required } from './record'
import { type Event, eventFromJson } from './records/event'
import { uniqueTournamentSeasonsFromJson } from './records/season'
import { statisticsFromJson } from './records/statistics'
import { resultsRefresh } from './refreshEvery'
import { path } from './request'

/** The competitions, each with its seasons, in which a player has statistics. */
export const playerSeasons = (id: number) =>
  answerTo(path`/player/${id}/statistics/seasons`, (body) =>
    keyOf(body, 'uniqueTournamentSeasons', listOf(uniqueTournamentSeasonsFromJson)),
  )

const seasonPath = (id: number, { competitionId, seasonId }: CompetitionSeason) =>
  path`/player/${id}/unique-tournament/${competitionId}/season/${seasonId}`

/** What a player did in a season, in totals; the service leaves out what it doesn't count. */
export const playerSeasonStatistics = (id: number, season: CompetitionSeason) => ({
  ...answerTo(`${seasonPath(id, season)}/statistics/overall`, (body) =>
    keyOf(body, 'statistics', statisticsFromJson),
  ),
  ...resultsRefresh,
})

const ratedMatchFromJson = record({ event: required(eventFromJson), rating: optional(anyNumber) })

const matchesFromJson = (body: JsonObject): readonly Event[] =>
  keyOf(body, 'lastRatings', listOf(ratedMatchFromJson)).map(({ event, rating }) => ({
    ...event,
    points: rating,
  }))

/** A player's matches of a season with his ratings, the newest first. */
export const playerSeasonMatches = (id: number, season: CompetitionSeason) => ({
  ...answerTo(`${seasonPath(id, season)}/last-ratings`, matchesFromJson),
  ...resultsRefresh,
})
