import { type Country, countries } from './countries'
import { knownPlayers } from './known-players'
import { languages } from './languages'
import { Moves, settled } from './moves'
import { Random } from './random'
import { remember, rememberLast } from './remember'
import { bestClubs, type Team, teamOf } from './teams'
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
const shirts = [
  1, 13, 25,
  2, 3, 4, 5, 12, 15, 22, 23,
  8, 6, 10, 14, 16, 17, 18, 24, undefined,
  9, 7, 11, 19, 20, 21,
]
const places = [...positions.keys()]
const youngster = shirts.indexOf(undefined)
const firstForward = positions.indexOf('F')

const firstId = 1_000_000
const idsOfTeam = 32

/** In the last days of July some players go; those who are known everywhere have stayed since. */
const moves = new Moves('players', (year, random) =>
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

function playerOfClub(home: Team, place: number): Player {
  const known =
    place === firstForward ? knownPlayers.find((player) => player.club === home.id) : undefined
  const random = new Random('player', home.id, place)
  const position = positions[place] ?? 'M'
  const foreigner = random.chance(0.3) ? random.pick(countries) : home.country
  const country = (known && countries.find(({ alpha2 }) => alpha2 === known.alpha2)) || foreigner
  const talent = place === youngster ? -1 : random.next()
  const skill = known ? 1 : home.strength * 0.7 + talent * 0.3
  const age = place === youngster ? 17 : random.between(21, 36)
  const { firstName, lastName, name, shortName } = known
    ? fullName(known.firstName, known.lastName)
    : nameOf(country, random)
  return {
    id: known ? known.id : firstId + home.id * idsOfTeam + place,
    firstName,
    lastName,
    name,
    shortName,
    position,
    number: undefined,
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

const byPositionAndSkill = (a: Player, b: Player) =>
  positions.indexOf(a.position) - positions.indexOf(b.position) || b.skill - a.skill

/** The best of each position wear the best-known shirts. */
function squadOfClub(club: Team, time: number): Player[] {
  const squad = places
    .map((place) => playerOfClub(moves.homeOf(club, place, time), place))
    .sort(byPositionAndSkill)
  squad.forEach((player, place) => {
    player.number = shirts[place]
  })
  // Where somebody wears the shirt of a known player, the two swap.
  const star = squad[firstForward]
  const shirt = knownPlayers.find(({ id }) => id === star?.id)?.number
  const other = shirt && squad.find(({ number }) => number === shirt)
  if (star && other) [star.number, other.number] = [other.number, star.number]
  return squad
}

const erasKept = 256

/** The squad of a club after a number of moves. */
const squadWithKey = rememberLast(1200, (key): Player[] => {
  const club = teamOf(Math.floor(key / erasKept))
  return club ? squadOfClub(club, moves.of(club)[(key % erasKept) - 1]?.at ?? 0) : []
})

/** At this time the national sides were made anew; before, the next best played for them. */
const renewed = timeOf(2025, 1)

/** The best players of the country's best clubs, and those known abroad. */
function squadOfCountry({ country }: Team, isPresent: boolean): Player[] {
  const abroad = knownPlayers.flatMap(({ id }) => playerOf(id) ?? [])
  const atHome = bestClubs([country], 8).flatMap((club) => squadOf(club))
  const candidates = [...new Set([...abroad, ...atHome])]
    .filter((player) => player.country === country)
    .sort((a, b) => b.skill - a.skill)
  const amounts = { G: 3, D: 8, M: 8, F: 6 }
  return Object.entries(amounts)
    .flatMap(([position, amount]) => {
      const able = candidates.filter((player) => player.position === position)
      return isPresent ? able.slice(0, amount) : able.slice(amount, 2 * amount)
    })
    .map((player, place) => ({ ...player, number: shirts.filter((shirt) => shirt)[place] }))
}
const presentSide = remember((side: Team) => squadOfCountry(side, true))
const formerSide = remember((side: Team) => squadOfCountry(side, false))

/** Goalkeepers first, forwards last, and the best of each position first. */
export function squadOf(team: Team, time = settled): Player[] {
  if (team.national) return time < renewed ? formerSide(team) : presentSide(team)
  return squadWithKey(team.id * erasKept + moves.countAt(team, time))
}

export const clubOf = ({ home, place }: Player, time: number): Team =>
  moves.teamAt(home, place, time)

export function playerOf(id: number, time = settled): Player | null {
  const known = knownPlayers.find((player) => player.id === id)
  const home = teamOf(known ? known.club : Math.floor((id - firstId) / idsOfTeam))
  if (!home || home.national) return null
  const place = known ? firstForward : (id - firstId) % idsOfTeam
  const squad = squadOf(moves.teamAt(home, place, time), time)
  return squad.find((player) => player.id === id) ?? null
}
