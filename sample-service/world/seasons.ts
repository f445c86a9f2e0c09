import { type Competition, competitionNumbered } from './competitions'
import { spread } from './random'
import { rememberLast } from './remember'
import { startOfWeek, timeOf, weekAt } from './time'

export interface Season {
  id: number
  competition: Competition
  /** The year in which it starts. */
  startYear: number
  /** "2026", or "26/27" where a season runs over two years. */
  year: string
  /** The match week of each round, the first round's first. */
  weeks: number[]
}

const firstYear = 1990
const seasonsKept = 128

const firstWeek = ({ calendar }: Competition, year: number) =>
  weekAt(timeOf(year, calendar.month) - 1) + 1

/** How many rounds the groups of a competition need, before any knock-out stage. */
export function groupRounds({ teams, groups, legs }: Competition): number {
  if (groups === 0) return 0
  const size = teams.length / groups
  return legs * (size % 2 === 0 ? size - 1 : size)
}

function weeksOf(competition: Competition, year: number): number[] {
  const { every, from } = competition.calendar
  const free: number[] = []
  const end = firstWeek(competition, year + 1)
  for (let week = firstWeek(competition, year); week < end; week++) {
    if (week % every === from) free.push(week)
  }
  const knockOutRounds = competition.qualifiers ? Math.log2(competition.qualifiers) : 0
  const rounds = Math.min(groupRounds(competition) + knockOutRounds, free.length)
  // Leagues that pause do so in different weeks.
  const shift = spread(competition.number)
  return Array.from(
    { length: rounds },
    (_, round) => free[Math.floor(((round + shift) * free.length) / rounds)] ?? 0,
  )
}

const twoDigits = (year: number) => String(year % 100).padStart(2, '0')

const seasonOfKey = rememberLast(2000, (key): Season => {
  const startYear = firstYear + (key % seasonsKept)
  const competition = competitionNumbered(Math.floor(key / seasonsKept))
  if (!competition) throw new RangeError(`No season ${key}`)
  const overTwoYears = competition.calendar.month > 1
  return {
    id: key,
    competition,
    startYear,
    year: overTwoYears ? `${twoDigits(startYear)}/${twoDigits(startYear + 1)}` : `${startYear}`,
    weeks: weeksOf(competition, startYear),
  }
})

const seasonStarting = (competition: Competition, year: number) =>
  seasonOfKey(competition.number * seasonsKept + year - firstYear)

export function seasonOf(id: number): Season | null {
  return competitionNumbered(Math.floor(id / seasonsKept)) ? seasonOfKey(id) : null
}

/** The season that a match week belongs to. */
export function seasonAt(competition: Competition, week: number): Season {
  const year = new Date(startOfWeek(week) * 1000).getUTCFullYear()
  return seasonStarting(competition, week < firstWeek(competition, year) ? year - 1 : year)
}

/** The present season and those before it, newest first. */
export function seasonsOf(competition: Competition, now: number, amount = 5): Season[] {
  const { startYear } = seasonAt(competition, weekAt(now))
  return Array.from({ length: amount }, (_, ago) => seasonStarting(competition, startYear - ago))
}
