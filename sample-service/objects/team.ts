import { categoryOf } from '../world/categories'
import { competitionsOf } from '../world/competitions'
import type { Country } from '../world/countries'
import { managerOf } from '../world/managers'
import { seasonAt } from '../world/seasons'
import { stageOfTeam } from '../world/standings'
import type { Team } from '../world/teams'
import { timeOf, weekAt } from '../world/time'
import { categoryObject, sport, tournamentObject, uniqueTournamentObject } from './competition'

// The service's objects, written as the app reads them. The short form of each goes into lists.

export const countryObject = ({ alpha2, name }: Country) => ({ alpha2, name })

/** White text on a dark shirt, dark text on a light one. */
const textOn = (colour: string) =>
  Number.parseInt(colour.slice(3, 5), 16) > 150 ? '#1b2230' : '#ffffff'

export const shortTeam = (team: Team) => ({
  id: team.id,
  name: team.name,
  shortName: team.shortName,
  nameCode: team.nameCode,
  national: team.national,
  disabled: false,
  type: team.national ? 1 : 0,
  gender: 'M',
  sport,
  country: countryObject(team.country),
  teamColors: { primary: team.primary, secondary: team.secondary, text: textOn(team.primary) },
})

export const venueObject = ({ id, stadium, capacity, country, city }: Team) => ({
  id,
  stadium: { name: stadium, capacity },
  city: { name: city },
  country: countryObject(country),
})

function managerObject(team: Team, time: number) {
  const manager = managerOf(team, time)
  if (!manager) return undefined
  const { id, name, shortName, country } = manager
  return { id, name, shortName, country: countryObject(country) }
}

/** A team with the manager it had at some time. */
export const teamInMatch = (team: Team, time: number) => ({
  ...shortTeam(team),
  manager: managerObject(team, time),
  venue: venueObject(team),
})

/** All that a team's own page shows. */
export function completeTeam(team: Team, now: number) {
  const [home] = competitionsOf(team)
  const stage = home && stageOfTeam(team, seasonAt(home, weekAt(now)))
  return {
    ...teamInMatch(team, now),
    fullName: team.name,
    category: categoryObject(categoryOf(team.country)),
    tournament: stage && tournamentObject(stage),
    primaryUniqueTournament: home && uniqueTournamentObject(home),
    foundationDateTimestamp: timeOf(team.founded, 1),
    userCount: Math.round(team.strength * 1_000_000),
  }
}
