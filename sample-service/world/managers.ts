import { type Country, countries } from './countries'
import { ownTeamId } from './known-clubs'
import { nameOf } from './players'
import { Random } from './random'
import { remember } from './remember'
import { type Team, teamOf } from './teams'
import { timeOf } from './time'

export interface Manager {
  id: number
  name: string
  shortName: string
  team: Team
  country: Country
  born: number
  formation: string
  /** When he took over the team. */
  since: number
}

export const formations = ['4-3-3', '4-2-3-1', '4-4-2', '3-5-2', '3-4-3', '5-3-2', '4-1-4-1']

const firstId = 800_000

/** Now and then a team has just lost its manager. */
export const managerOf = remember((team: Team): Manager | null => {
  const random = new Random('manager', team.id)
  if (random.chance(0.02) && team.id !== ownTeamId) return null
  const country = random.chance(0.25) ? random.pick(countries) : team.country
  const { name, shortName } = nameOf(country, random)
  return {
    id: firstId + team.id,
    name,
    shortName,
    team,
    country,
    born: timeOf(random.between(1955, 1986), random.between(1, 12), random.between(1, 28)),
    formation: random.pick(formations),
    since: timeOf(random.between(2018, 2025), random.between(1, 12), random.between(1, 28)),
  }
})

export function managerWithId(id: number): Manager | null {
  const team = teamOf(id - firstId)
  return team ? managerOf(team) : null
}
