import { answerTo, refresh } from './answerTo'
import { type JsonObject, keyOf, listOf, mapOf, real } from './record'
import { uniqueTournamentFromJson } from './records/competition'
import { type Event, eventsOf } from './records/event'
import { mediaOf } from './records/media'
import { teamDetailsFromJson } from './records/team'
import { path } from './request'

/** All that there is to say of a team itself. */
export const teamDetails = (id: number) =>
  answerTo(path`/team/${id}`, (body) => keyOf(body, 'team', teamDetailsFromJson))

/** Where the pages of a team's matches are. */
export const teamMatchesPath = (id: number) => path`/team/${id}/events`

/** A match without points counts as one in which there were none. */
function performanceFromJson(body: JsonObject): readonly Event[] {
  const points = keyOf(body, 'points', mapOf(real))
  return eventsOf(body).map((event) => ({ ...event, points: points[event.id] ?? 0 }))
}

/** The last matches of a team with how well it played, the oldest first. */
export const teamPerformance = (id: number) =>
  answerTo(path`/team/${id}/performance`, performanceFromJson)

/** The competitions in which a team plays. */
export const teamCompetitions = (id: number) =>
  answerTo(path`/team/${id}/unique-tournaments`, (body) =>
    keyOf(body, 'uniqueTournaments', listOf(uniqueTournamentFromJson)),
  )

export const teamMedia = (id: number) => answerTo(path`/team/${id}/media`, mediaOf)

/** Asks anew for everything on the page of a team: its tables, its coach and its news are elsewhere. */
export const refreshTeam = (id: number) =>
  refresh(path`/team/${id}`, '/tournament', '/manager', '/news')
