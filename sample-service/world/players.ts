import { type Country, countries } from './countries'
import { knownPlayers } from './known-players'
import { languages } from './languages'
import { Moves } from './moves'
import { Random } from './random'
import { remember } from './remember'
import { type Team, teamOf } from './teams'
import { timeOf } from './time'

export type Position = 'G' | 'D' | 'M' | 'F'

export interface Player {
  id: number
  firstName: string
  lastName: string
  name: string
  shortName: string
  position: Position
  /** Missing for a youngster who has not been given one, and does not play yet. */
  number?: number | undefined
  /** The club by which he is known; `clubOf` tells where he is at some time. */
  home: Team
  /** His place in the squad, there and wherever he goes. */
  place: number
  country: Country
  height: number
  foot: 'Right' | 'Left' | 'Both'
  born: number
  contractUntil: number
  /** In euros. */
  value: number
  /** How well he plays, about 0 to 1. */
  skill: number
}

export function nameOf(country: Country, random: Random) {
  const { firstNames, lastNames } = languages[country.language]
  return fullName(random.pick(firstNames), random.pick(lastNames))
}

function fullName(firstName: string, lastName: string) {
  const name = `${firstName} ${lastName}`
  return {
    firstName,
    lastName,
    name,
    shortName: `${firstName[0]}. ${lastName}`,
  }
}

/** The places of a squad and the shirt that goes with each; the last midfielder has none yet. */
const positions = [...'GGGDDDDDDDDMMMMMMMMMFFFFFF'] as Position[]
// biome-ignore format: a line for each position
export const shirts = [
  1, 13, 25,
  2, 3, 4, 5, 12, 15, 22, 23,
  8, 6, 10, 14, 16, 17, 18, 24, undefined,
  9, 7, 11, 19, 20, 21,
]
export const places = [...positions.keys()]
const youngster = shirts.indexOf(undefined)
export const firstForward = positions.indexOf('F')

/** In the last days of July some players go; those known everywhere stay from now on. */
export const playerMoves = new Moves('signings', (year, random) =>
  random
    .shuffled(places)
    .slice(0, random.between(3, 6))
    .filter((place) => place !== youngster && (place !== firstForward || year <= 2026))
    .map((place) => ({
      at: timeOf(year, 7, random.between(20, 31)),
      place,
      by: random.between(1, 15),
    })),
)

/** His clubs, the first one first. */
export const clubsOfPlayer = remember(({ home, place }: Player) =>
  playerMoves.spellsOf(home, place),
)

export const clubOf = (player: Player, time: number): Team =>
  clubsOfPlayer(player).find(({ to }) => time < to)?.team ?? player.home

const firstId = 1_000_000
const idsOfTeam = 32

/** The home and the place that an id stands for. */
export function originOf(id: number): { home: Team; place: number } | null {
  const known = knownPlayers.find((player) => player.id === id)
  const home = teamOf(known ? known.club : Math.floor((id - firstId) / idsOfTeam))
  const place = known ? firstForward : (id - firstId) % idsOfTeam
  return home && !home.national && place in positions ? { home, place } : null
}

/** What decides where somebody plays; the rest of him is made only when he does. */
export function giftsOf(home: Team, place: number) {
  const known =
    place === firstForward ? knownPlayers.find((player) => player.club === home.id) : undefined
  const random = new Random('player', home.id, place)
  const foreigner = random.chance(0.3) ? random.pick(countries) : home.country
  const country = (known && countries.find(({ alpha2 }) => alpha2 === known.alpha2)) || foreigner
  const talent = place === youngster ? -1 : random.next()
  const skill = known ? 1 : home.strength * 0.7 + talent * 0.3
  return { home, place, position: positions[place] ?? 'M', known, random, country, skill }
}
export type Gifts = ReturnType<typeof giftsOf>

/** Asked before anything else about him. */
export function identityOf({ home, place, known, random, country }: Gifts) {
  const age = place === youngster ? 17 : random.between(22, 36)
  const names = known ? fullName(known.firstName, known.lastName) : nameOf(country, random)
  return { id: known?.id ?? firstId + home.id * idsOfTeam + place, age, names }
}

export function playerWith(gifts: Gifts, number: number | undefined): Player {
  const { home, place, position, random, country, skill } = gifts
  const { id, age, names } = identityOf(gifts)
  const { firstName, lastName, name, shortName } = names
  return {
    id,
    firstName,
    lastName,
    name,
    shortName,
    position,
    number,
    home,
    place,
    country,
    height: random.between(168, 188) + (position === 'G' ? 8 : position === 'D' ? 4 : 0),
    foot: random.pick(['Right', 'Right', 'Right', 'Left', 'Both']),
    born: timeOf(2026 - age, random.between(1, 12), random.between(1, 28)),
    contractUntil: timeOf(random.between(2027, 2031), 6, 30),
    value: Math.round(2 ** (skill * 12) * (40 - age)) * 1000,
    skill,
  }
}
