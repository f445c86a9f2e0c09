import { uniqueTournamentObject } from '../objects/competition'
import { eventObject } from '../objects/event'
import { highlightsObject } from '../objects/media'
import { playerObject } from '../objects/player'
import { completeTeam } from '../objects/team'
import { transferObject } from '../objects/transfer'
import { competitionsOf } from '../world/competitions'
import { type Direction, fixturesOfTeam, pageOf, resultsOfTeam } from '../world/fixtures'
import { average } from '../world/form'
import type { Match } from '../world/match'
import { performancesFor } from '../world/performances'
import { squadOf } from '../world/squads'
import { type Team, teamOf } from '../world/teams'
import { transfersOfTeam } from '../world/transfers'
import { type Endpoints, found } from './endpoint'

export const isDirection = (text: string): text is Direction => text === 'last' || text === 'next'

export const teamWithId = (id: string) => teamOf(Number(id))

/** How far above 6 the average rating of its players was; 1 rating is 50 points. */
function pointsIn(match: Match, team: Team, now: number): number {
  const ratings = performancesFor(team, match, now).map(({ rating }) => rating)
  return Math.max(Math.round((average(ratings) - 6) * 50), 1)
}

function performance(team: Team, now: number) {
  const last = resultsOfTeam(team, now, 10).reverse()
  return {
    events: last.map((match) => eventObject(match, now)),
    points: Object.fromEntries(last.map((match) => [match.id, pointsIn(match, team, now)])),
  }
}

function transfers(team: Team, now: number) {
  const { arrivals, departures } = transfersOfTeam(team, now)
  return {
    transfersIn: arrivals.map(transferObject),
    transfersOut: departures.map(transferObject),
  }
}

/** A team, its people and its matches. */
export const teamEndpoints: Endpoints = {
  '/team/{id}': ({ now }, id) =>
    found(teamWithId(id), (team) => ({ team: completeTeam(team, now) })),
  '/team/{id}/performance': ({ now }, id) =>
    found(teamWithId(id), (team) => performance(team, now)),
  '/team/{id}/events/{direction}/{page}': ({ now }, id, direction, page) =>
    found(teamWithId(id), (team) => {
      if (!isDirection(direction)) return null
      const fixtures = fixturesOfTeam(team, now, direction)
      const { matches, hasNextPage } = pageOf(fixtures, Number(page), direction)
      return { events: matches.map((match) => eventObject(match, now)), hasNextPage }
    }),
  '/team/{id}/players': ({ now }, id) =>
    found(teamWithId(id), (team) => ({
      players: squadOf(team, now).map((player) => ({ player: playerObject(player, now) })),
    })),
  '/team/{id}/transfers': ({ now }, id) => found(teamWithId(id), (team) => transfers(team, now)),
  '/team/{id}/unique-tournaments': (_, id) =>
    found(teamWithId(id), (team) => ({
      uniqueTournaments: competitionsOf(team).map(uniqueTournamentObject),
    })),
  '/team/{id}/media': ({ now, origin }, id) =>
    found(teamWithId(id), (team) => ({
      media: resultsOfTeam(team, now, 8).map((match) => highlightsObject(match, origin)),
    })),
}
