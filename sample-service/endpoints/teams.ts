import { eventObject } from '../objects/event'
import { completeTeam } from '../objects/team'
import { type Direction, fixturesOfTeam, pageOf } from '../world/fixtures'
import { teamOf } from '../world/teams'
import { type Endpoints, found } from './endpoint'

export const isDirection = (text: string): text is Direction => text === 'last' || text === 'next'

/** A team and its matches. */
export const teamEndpoints: Endpoints = {
  '/team/{id}': ({ now }, id) =>
    found(teamOf(Number(id)), (team) => ({ team: completeTeam(team, now) })),
  '/team/{id}/events/{direction}/{page}': ({ now }, id, direction, page) =>
    found(teamOf(Number(id)), (team) => {
      if (!isDirection(direction)) return null
      const fixtures = fixturesOfTeam(team, now, direction)
      const { matches, hasNextPage } = pageOf(fixtures, Number(page), direction)
      return { events: matches.map((match) => eventObject(match, now)), hasNextPage }
    }),
}
