import { type Category, categoryOf, lowerCategoryOf, regions, world } from './categories'
import { type Country, countries, type Region } from './countries'
import { languages } from './languages'
import { bestClubs, clubsOf, nationalSides, type Team } from './teams'

/** When a competition's matches are played. */
interface Calendar {
  /** Month in which the season starts, from 1; it lasts until the next one. */
  month: number
  /** It takes every so manieth match week, counted from week `from`. */
  every: number
  from: number
  /** The days of a match week on which its matches are played, in turn: 0 is Tuesday. */
  days: number[]
}

/** A league, or a cup: groups first, then a knock-out stage of the best. */
export interface Competition {
  /** Position in the list below: part of the ids of its seasons, stages and matches. */
  number: number
  id: number
  name: string
  category: Category
  teams: Team[]
  /** 0 for a cup that is knock-out from the start. */
  groups: number
  /** How often the teams of a group meet. */
  legs: number
  /** How many teams play in the knock-out stage: 0, or a power of 2. */
  qualifiers: number
  calendar: Calendar
  /** Place among the leagues of its country; 0 for everything else. */
  tier: number
}

type Plan = Pick<Competition, 'name' | 'category' | 'teams' | 'calendar'> & Partial<Competition>

const [tuesday, wednesday, thursday, friday, saturday, sunday, monday] = [0, 1, 2, 3, 4, 5, 6]

// Nobody plays twice at a time: leagues have the long weekend, the other cups of clubs take turns
// on Wednesdays, and national sides, whose players have clubs too, get Tuesdays and Thursdays.
// There is no summer break, so that some matches are always live.
const league = (month: number, ...days: number[]): Calendar => ({ month, every: 1, from: 0, days })
const nationalCup = (month: number): Calendar => ({ month, every: 2, from: 1, days: [wednesday] })
const championsCup = (month: number): Calendar => ({ month, every: 4, from: 0, days: [wednesday] })
const clubWorldCup: Calendar = { month: 1, every: 4, from: 2, days: [wednesday] }
const worldChampionship: Calendar = { month: 1, every: 4, from: 3, days: [tuesday] }
const continentalFinals: Calendar = { month: 1, every: 4, from: 1, days: [tuesday] }
const nationsLeague: Calendar = { month: 1, every: 2, from: 0, days: [tuesday] }
const friendlies: Calendar = { month: 1, every: 2, from: 1, days: [thursday] }

/** In these regions a season starts in summer. */
const monthOf = (region: Region) => (region === 'Europe' || region === 'Africa' ? 8 : 1)

function competitionsOfCountry(country: Country): Plan[] {
  const [first, second, third, cup] = languages[country.language].competitions
  const category = categoryOf(country)
  const month = monthOf(country.region)
  return [
    {
      name: first,
      category,
      teams: clubsOf(country, 1),
      calendar: league(month, saturday, sunday, friday, monday, saturday, sunday),
      tier: 1,
      ...(country.alpha2 === 'EN' && { id: 17, name: 'Premier League' }),
      ...(country.alpha2 === 'US' && { groups: 2, qualifiers: 8 }),
    },
    {
      name: second,
      category,
      teams: clubsOf(country, 2),
      calendar: league(month, friday, monday, saturday, friday, sunday, monday),
      tier: 2,
    },
    ...['A', 'B'].map((division, index) => ({
      name: `${third} ${division}`,
      category: lowerCategoryOf(country),
      teams: clubsOf(country, 3).slice(index * 14, (index + 1) * 14),
      legs: 4,
      calendar: league(month, tuesday, wednesday, thursday),
      tier: 3,
    })),
    {
      name: cup,
      category,
      teams: clubsOf(country).slice(0, 32),
      groups: 0,
      qualifiers: 32,
      calendar: nationalCup(month),
    },
  ]
}

const countriesOf = (region: Region) => countries.filter((country) => country.region === region)
const sidesOf = (...names: Region[]) =>
  nationalSides.filter(({ country }) => names.includes(country.region))
const strongest = (sides: Team[], size: number) =>
  [...sides].sort((a, b) => b.strength - a.strength).slice(0, size)

/** Groups of four, of which two go on. */
const cup = (name: string, category: Category, calendar: Calendar, teams: Team[]): Plan => ({
  name,
  category,
  teams,
  calendar,
  groups: teams.length / 4,
  qualifiers: teams.length / 2,
})

const cupOfChampions = (name: string, region: Region, size: 16 | 32): Plan => ({
  ...cup(
    name,
    regions[region],
    championsCup(monthOf(region)),
    bestClubs(countriesOf(region), size),
  ),
  legs: 2,
})

const leagueOfNations = (region: Region, legs: number, teams = sidesOf(region)): Plan => ({
  name: `${region} Nations League`,
  category: regions[region],
  teams,
  calendar: nationsLeague,
  legs,
})

const americanSides = sidesOf('South America', 'North & Central America')

const plans: Plan[] = [
  {
    ...cup('World Championship', world, worldChampionship, strongest(nationalSides, 32)),
    id: 16,
  },
  { ...cup('EURO', regions.Europe, continentalFinals, strongest(sidesOf('Europe'), 16)), id: 1 },
  { ...cup('Copa América', regions['South America'], continentalFinals, americanSides), id: 133 },
  {
    name: 'International Friendly Games',
    category: world,
    teams: strongest(nationalSides, 32),
    calendar: friendlies,
  },
  cup('World Club Cup', world, clubWorldCup, bestClubs(countries, 32)),
  cupOfChampions('European Champions Cup', 'Europe', 32),
  cupOfChampions('South American Champions Cup', 'South America', 32),
  cupOfChampions('North & Central American Champions Cup', 'North & Central America', 16),
  cupOfChampions('African Champions Cup', 'Africa', 16),
  cupOfChampions('Asian Champions Cup', 'Asia', 32),
  cupOfChampions('Oceania Champions Cup', 'Oceania', 16),
  leagueOfNations('Europe', 1),
  leagueOfNations('South America', 2),
  leagueOfNations('North & Central America', 5),
  leagueOfNations('Africa', 4),
  leagueOfNations('Asia', 2, sidesOf('Asia', 'Oceania')),
  ...countries.flatMap(competitionsOfCountry),
]

export const competitions: readonly Competition[] = plans.map((plan, index) => ({
  number: index + 1,
  id: 1001 + index,
  groups: 1,
  legs: plan.tier ? 2 : 1,
  qualifiers: 0,
  tier: 0,
  ...plan,
}))

const byId = new Map(competitions.map((each) => [each.id, each]))
const byTeam = new Map<Team, Competition[]>()
for (const competition of competitions) {
  for (const team of competition.teams) {
    byTeam.set(team, [...(byTeam.get(team) ?? []), competition])
  }
}

export const competitionOf = (id: number) => byId.get(id)
export const competitionNumbered = (number: number) => competitions[number - 1]

/** A club plays in a league of its country, a national side in one of its region. */
const isOwnLeague = ({ tier, groups, category }: Competition) =>
  tier > 0 || (groups === 1 && category !== world)

/** The competitions a team plays in, its own league first. */
export const competitionsOf = (team: Team): Competition[] =>
  [...(byTeam.get(team) ?? [])].sort((a, b) => Number(isOwnLeague(b)) - Number(isOwnLeague(a)))

export const competitionsIn = (category: Category) =>
  competitions.filter((competition) => competition.category === category)
