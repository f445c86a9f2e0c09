import { answerTo, refresh } from './answerTo'
import {
  anyNumber,
  anyObject,
  integer,
  type JsonObject,
  keyOf,
  listOf,
  mapOf,
  type Reader,
  type RecordOf,
  record,
  required,
  timestamp,
} from './record'
import { nestedUniqueTournamentFromJson } from './records/competition'
import { type Event, eventsOf } from './records/event'
import { playerFromJson, playerStatisticsFromJson } from './records/player'
import { teamFromJson } from './records/team'
import { resultsRefresh } from './refreshEvery'
import { path } from './request'

/** All that there is to say of a player himself. */
export const playerDetails = (id: number) =>
  answerTo(path`/player/${id}`, (body) => keyOf(body, 'player', playerFromJson))

const attributesFromJson = record({
  attacking: integer,
  creativity: integer,
  defending: integer,
  tactical: integer,
  technical: integer,
})
export type PlayerAttributes = RecordOf<typeof attributesFromJson>

/** How good a player is at what, from 0 to 100; null when nobody has judged him. */
export const playerAttributes = (id: number) =>
  answerTo(
    path`/player/${id}/attribute-overviews`,
    (body) => keyOf(body, 'playerAttributeOverviews', listOf(attributesFromJson))[0] ?? null,
  )

const nationalTeamFromJson = record({
  team: teamFromJson,
  appearances: integer,
  goals: integer,
  debutTimestamp: timestamp,
})
export type NationalTeamStatistics = RecordOf<typeof nationalTeamFromJson>

/** What a player has done for his country; null when he never played for it. */
export const playerNationalTeam = (id: number) =>
  answerTo(
    path`/player/${id}/national-team-statistics`,
    (body) => keyOf(body, 'statistics', listOf(nationalTeamFromJson))[0] ?? null,
  )

/** The competitions in which a player has played during the last year. */
export const playerCompetitions = (id: number) =>
  answerTo(path`/player/${id}/last-year-summary`, (body) =>
    Object.values(keyOf(body, 'uniqueTournamentsMap', mapOf(nestedUniqueTournamentFromJson))),
  )

const ratingFromJson = record({ rating: required(anyNumber) })
const ratingOf: Reader<number> = (json) => ratingFromJson(json).rating

/** What a map tells of a match. One odd entry costs that match a sign, and nobody else anything. */
function toldOf<T>(map: JsonObject, { id }: Event, read: Reader<T>, otherwise: T | null): T | null {
  const told = map[id] ?? null
  try {
    return told === null ? null : read(told)
  } catch {
    return otherwise
  }
}

/** Adds to matches what the answer tells of the player beside them. */
function hisMatches(body: JsonObject): readonly Event[] {
  const ratings = keyOf(body, 'statisticsMap', anyObject)
  const statistics = keyOf(body, 'incidentsMap', anyObject)
  const teams = keyOf(body, 'playedForTeamMap', anyObject)
  return eventsOf(body)
    .map((event) => ({
      ...event,
      points: toldOf(ratings, event, ratingOf, event.points),
      playerStatistics: toldOf(statistics, event, playerStatisticsFromJson, null),
      playerTeam: toldOf(teams, event, integer, event.playerTeam),
    }))
    .reverse()
}

/** A player's last matches, the newest first. */
export const playerMatches = (id: number) => ({
  ...answerTo(path`/player/${id}/events/last/0`, hisMatches),
  ...resultsRefresh,
})

/** Asks anew for everything on the page of a player. */
export const refreshPlayer = (id: number) => refresh(path`/player/${id}`, '/news')
