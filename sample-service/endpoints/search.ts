/*
 * Turns finds, which are pairs of a type and an id, into the objects to show. Both paths meet in
 * results: one brings a fixed list of suggestions, the other what the search gives for the text
 * asked, or for an empty text if there is none.
 */
import { uniqueTournamentObject } from '../objects/competition'
import { playerObject } from '../objects/player'
import { shortTeam } from '../objects/team'
import { competitionOf } from '../world/competitions'
import { knownClubs, ownTeamId } from '../world/known-clubs'
import { knownPlayers } from '../world/known-players'
import { managerOf, managerWithId } from '../world/managers'
import { type Find, search } from '../world/search'
import { playerOf } from '../world/squads'
import { teamOf } from '../world/teams'
import { type Endpoints, found } from './endpoint'

function entityOf({ type, id }: Find, now: number): object | null {
  switch (type) {
    case 'team':
      return found(teamOf(id), shortTeam)
    case 'player':
      return found(playerOf(id, now), (player) => playerObject(player, now))
    case 'uniqueTournament':
      return found(competitionOf(id), uniqueTournamentObject)
    case 'manager':
      // A manager goes out with just these three fields, not with his career.
      return found(managerWithId(id), ({ name, shortName }) => ({ id, name, shortName }))
  }
}

const results = (finds: Find[], now: number) => ({
  results: finds.flatMap((find) => {
    const entity = entityOf(find, now)
    // An id that leads to nothing is left out, since flatMap flattens the empty list away; the
    // others keep their order.
    return entity ? { type: find.type, entity } : []
  }),
})

/** What most people look for. */
function suggestions(now: number): Find[] {
  const own = teamOf(ownTeamId)
  const coach = own && managerOf(own, now)
  // The type parameter keeps each type literal, so that the pairs count as finds.
  const all = <T extends Find['type']>(type: T, ids: number[]) => ids.map((id) => ({ type, id }))
  // The order here is the order shown. Without an own team or a coach the last group is empty.
  return [
    ...all('team', [ownTeamId]),
    ...all(
      'player',
      knownPlayers.map(({ id }) => id),
    ),
    ...all('uniqueTournament', [17, 16, 1]),
    ...all(
      'team',
      knownClubs.map(({ id }) => id),
    ),
    ...all('manager', coach ? [coach.id] : []),
  ]
}

/** The search for anything by its name. */
export const searchEndpoints: Endpoints = {
  '/search/suggestions/default': ({ now }) => results(suggestions(now), now),
  '/search/all': ({ now, query }) => results(search(query.get('q') ?? ''), now),
}
