import { type Country, countries } from './countries'
import { knownPlayers } from './known-players'
import { languages } from './languages'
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
  /** His club, also while he plays for his country. */
  club: Team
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
const youngster = shirts.indexOf(undefined)
const firstForward = positions.indexOf('F')

const firstId = 1_000_000
const idsOfTeam = 32

function playerOfClub(club: Team, place: number): Player {
  const known = place === firstForward && knownPlayers.find((player) => player.club === club.id)
  const random = new Random('player', club.id, place)
  const position = positions[place] ?? 'M'
  const foreigner = random.chance(0.3) ? random.pick(countries) : club.country
  const country = (known && countries.find(({ alpha2 }) => alpha2 === known.alpha2)) || foreigner
  const talent = place === youngster ? 0 : random.next()
  const skill = known ? 1 : club.strength * 0.7 + talent * 0.3
  const age = place === youngster ? 17 : random.between(18, 36)
  return {
    id: known ? known.id : firstId + club.id * idsOfTeam + place,
    ...(known ? fullName(known.firstName, known.lastName) : nameOf(country, random)),
    position,
    club,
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
function squadOfClub(club: Team): Player[] {
  const star = knownPlayers.find((player) => player.club === club.id)
  const shirtAt = (place: number) => {
    if (star && place === firstForward) return star.number
    return shirts[place] === star?.number ? shirts[firstForward] : shirts[place]
  }
  return positions
    .map((_, place) => playerOfClub(club, place))
    .sort(byPositionAndSkill)
    .map((player, place) => ({ ...player, number: shirtAt(place) }))
}

/** The best players of the country's best clubs, and those known abroad. */
const squadOfCountry = remember(({ country }: Team): Player[] => {
  const abroad = knownPlayers.flatMap(({ id, alpha2 }) =>
    alpha2 === country.alpha2 ? (playerOf(id) ?? []) : [],
  )
  const candidates = [...abroad, ...bestClubs([country], 8).flatMap(squadOf)]
    .filter((player, at, all) => player.country === country && all.indexOf(player) === at)
    .sort((a, b) => b.skill - a.skill)
  const places: [Position, number][] = [
    ['G', 3],
    ['D', 8],
    ['M', 8],
    ['F', 6],
  ]
  return places
    .flatMap(([position, amount]) =>
      candidates.filter((player) => player.position === position).slice(0, amount),
    )
    .map((player, place) => ({ ...player, number: shirts.filter((shirt) => shirt)[place] }))
})

const squadOfClubWithId = rememberLast(1200, (id): Player[] => {
  const club = teamOf(id)
  return club ? squadOfClub(club) : []
})

/** Goalkeepers first, forwards last, and the best of each position first. */
export const squadOf = (team: Team): Player[] =>
  team.national ? squadOfCountry(team) : squadOfClubWithId(team.id)

export function playerOf(id: number): Player | null {
  const known = knownPlayers.find((player) => player.id === id)
  const club = teamOf(known ? known.club : Math.floor((id - firstId) / idsOfTeam))
  if (!club || club.national) return null
  return squadOf(club).find((player) => player.id === id) ?? null
}
