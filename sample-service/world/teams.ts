import { type Country, countries } from './countries'
import { knownClubs, knownSides } from './known-clubs'
import { languages } from './languages'
import { Random } from './random'

export interface Team {
  id: number
  name: string
  shortName: string
  nameCode: string
  country: Country
  national: boolean
  /** The league it plays in, counted from the top; 0 for a national side. */
  tier: number
  /** How well it plays, about 0 to 1. */
  strength: number
  primary: string
  secondary: string
  founded: number
  stadium: string
  city: string
  capacity: number
}

const colours = [
  '#c8102e', '#1d4f9e', '#0b7a3e', '#f2b705', '#111827', '#ffffff', '#e4572e', '#5b2a86',
  '#59a5d8', '#7a1f2b', '#0f766e', '#f97316',
] // biome-ignore format: a palette

/** The first league of the USA plays in two groups, the third of every country in two divisions. */
const clubsInTier = (country: Country, tier: number) =>
  tier === 3 || (tier === 1 && country.alpha2 === 'US') ? 28 : 20

const lettersOf = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[^A-Za-z]/g, '')
    .toUpperCase()

function team(
  basics: Pick<Team, 'id' | 'name' | 'country' | 'tier' | 'strength'> & Partial<Team>,
): Team {
  const random = new Random('team', basics.id)
  const [primary = '', secondary = ''] = random.shuffled(colours)
  const largest = [81_000, 51_000, 18_000, 6000][basics.tier] ?? 6000
  const city = basics.country.cities.find((each) => basics.name.includes(each))
  return {
    shortName: basics.name,
    nameCode: lettersOf(basics.name).slice(0, 3),
    national: basics.tier === 0,
    primary,
    secondary,
    founded: random.between(1880, 1975),
    stadium: `${random.pick(['Park', 'Arena', 'Stadium', 'Ground'])} ${random.pick(basics.country.cities)}`,
    city: city ?? random.pick(basics.country.cities),
    capacity: random.between(largest / 300, largest / 100) * 100,
    ...basics,
  }
}

/** The nth name that a country's places and habits give. */
function clubName({ cities, language }: Country, n: number): string {
  const { clubs } = languages[language]
  const city = n % cities.length
  const pattern = (city + Math.floor(n / cities.length)) % clubs.length
  return (clubs[pattern] ?? '*').replace('*', cities[city] ?? '')
}

function clubsOfCountry(country: Country, firstId: number): Team[] {
  const known = knownClubs.filter(({ alpha2 }) => alpha2 === country.alpha2)
  const clubs = known.map((club) => team({ ...club, country, tier: 1, strength: country.strength }))
  const names = new Set(clubs.map(({ name }) => name))
  let total = 0
  let n = 0
  for (const tier of [1, 2, 3]) {
    total += clubsInTier(country, tier)
    for (; clubs.length < total; n++) {
      const name = clubName(country, n)
      if (names.has(name)) continue
      names.add(name)
      const luck = new Random('strength', firstId + n).next()
      const strength = country.strength * (0.8 - tier * 0.15) + luck * 0.3
      clubs.push(team({ id: firstId + n, name, country, tier, strength }))
    }
  }
  return clubs
}

function nationalSide(country: Country, index: number): Team {
  const known = knownSides[country.alpha2] ?? { id: 4900 + index, name: country.name }
  return team({ ...known, country, tier: 0, strength: country.strength })
}

const clubs = new Map(
  countries.map((country, index) => [country, clubsOfCountry(country, 50_000 + index * 200)]),
)
export const nationalSides = countries.map(nationalSide)

export const teams: readonly Team[] = [...nationalSides, ...[...clubs.values()].flat()]
const teamsById = new Map(teams.map((each) => [each.id, each]))

export const teamOf = (id: number) => teamsById.get(id)

export const clubsOf = (country: Country, tier?: number): Team[] =>
  (clubs.get(country) ?? []).filter((club) => tier === undefined || club.tier === tier)

/** The strongest club of each country, then the second of each, and so on. */
export function bestClubs(from: readonly Country[], size: number): Team[] {
  const ranked = from.map((country) => clubsOf(country, 1).sort((a, b) => b.strength - a.strength))
  const best: Team[] = []
  for (let rank = 0; best.length < size && rank < 20; rank++) {
    best.push(...ranked.flatMap((each) => each[rank] ?? []))
  }
  return best.slice(0, size)
}
