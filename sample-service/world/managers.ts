import { type Country, countries } from './countries'
import { Moves, type Spell } from './moves'
import { nameOf } from './players'
import { Random } from './random'
import { remember } from './remember'
import { type Team, teamOf } from './teams'
import { timeOf } from './time'

export interface Manager {
  id: number
  name: string
  shortName: string
  /** The team by which he is known; `spellsOf` tells where he has been. */
  home: Team
  country: Country
  born: number
  formation: string
}

export const formations = ['4-3-3', '4-2-3-1', '4-4-2', '3-5-2', '3-4-3', '5-3-2', '4-1-4-1']

const firstId = 800_000

/** Nobody knows who managed before. */
const firstDay = timeOf(2023, 7)

/** Every second year or so, the managers of a market change. */
const moves = new Moves('managers', (year, random) =>
  random.chance(0.5)
    ? [
        {
          at: timeOf(year, random.between(1, 12), random.between(1, 28)),
          place: 0,
          by: random.between(1, 15),
        },
      ]
    : [],
)

/** A few clubs have just lost theirs. */
export const managerFrom = remember((home: Team): Manager | null => {
  const random = new Random('manager', home.id)
  if (random.chance(0.02) && !home.national) return null
  const country = random.chance(0.25) ? random.pick(countries) : home.country
  const { name, shortName } = nameOf(country, random)
  return {
    id: firstId + home.id,
    name,
    shortName,
    home,
    country,
    born: timeOf(random.between(1955, 1986), random.between(1, 12), random.between(1, 28)),
    formation: random.pick(formations),
  }
})

export const managerOf = (team: Team, time: number): Manager | null =>
  time < firstDay ? null : managerFrom(moves.homeOf(team, 0, time))

export function managerWithId(id: number): Manager | null {
  const home = teamOf(id - firstId)
  return home ? managerFrom(home) : null
}

/** The teams he has managed by now, the present one first. */
export const spellsOf = ({ home }: Manager, now: number): Spell[] =>
  moves
    .spellsOf(home, 0)
    .filter(({ from, to }) => from <= now && to > firstDay)
    .map((spell) => ({ ...spell, from: Math.max(spell.from, firstDay) }))
    .reverse()
