import { type Competition, competitions } from './competitions'
import { courseOf, goalsOf, kicksScored } from './course'
import { Random, spread } from './random'
import { rememberLast } from './remember'
import { groupRounds, type Season, seasonAt, seasonOf } from './seasons'
import { type Stage, stagesOf } from './stages'
import { tableOf } from './tables'
import type { Team } from './teams'
import { day, hour, minute, startOfWeek, weekAt } from './time'

export interface Match {
  id: number
  season: Season
  stage: Stage
  /** From 1. */
  round: number
  /** Only in a knock-out stage. */
  roundName?: string
  home: Team
  away: Team
  /** Kick-off. */
  start: number
  fate: 'played' | 'postponed' | 'canceled'
  /** Goes to extra time and penalties when level. */
  needsWinner: boolean
  /** When the two teams are known. */
  drawnAt: number
}

type Pair = [home: Team, away: Team]

/** Everybody meets everybody: one stays, the others move on by a place each round. */
function pairsOfRound(teams: Team[], round: number): Pair[] {
  const size = teams.length + (teams.length % 2)
  const moving = size - 1
  const turn = round % moving
  const isReturn = Math.floor(round / moving) % 2 === 1
  const pairs: Pair[] = []
  for (let i = 0; i < size / 2; i++) {
    const one = teams[(turn + i) % moving]
    const other = teams[i === 0 ? moving : (turn + moving - i) % moving]
    if (!one || !other) continue
    const swap = (i === 0 ? turn % 2 === 1 : i % 2 === 1) !== isReturn
    pairs.push(swap ? [other, one] : [one, other])
  }
  return pairs
}

/** The teams of each group. */
export function groupsOf({ id, competition }: Season): Team[][] {
  const { teams, groups } = competition
  const drawn = new Random('draw', id).shuffled(teams)
  const size = teams.length / groups
  return Array.from({ length: groups }, (_, group) => drawn.slice(group * size, (group + 1) * size))
}

/** The first of each group, then the second of each, and so on. */
function qualified(season: Season): Team[] {
  const { competition, id } = season
  if (competition.groups === 0) return new Random('draw', id).shuffled(competition.teams)
  const rounds = Array.from({ length: groupRounds(competition) }, (_, round) => round)
  const matches = rounds.flatMap((round) => matchesOfRound(season, round))
  const tables = groupsOf(season).map((teams, index) =>
    tableOf(
      teams,
      matches.filter(({ stage }) => stage.group === (competition.groups > 1 ? index + 1 : 0)),
      Number.POSITIVE_INFINITY,
    ),
  )
  const places = competition.qualifiers / competition.groups
  return Array.from({ length: places }, (_, place) =>
    tables.flatMap((rows) => rows[place]?.team ?? []),
  ).flat()
}

export function winnerOf(match: Match): Team {
  const { moments } = courseOf(match)
  const lead = goalsOf(moments, true) - goalsOf(moments, false)
  const kicks = kicksScored(moments, true) - kicksScored(moments, false)
  return (lead || kicks) > 0 ? match.home : match.away
}

function knockOutPairs(season: Season, round: number): Pair[] {
  const first = groupRounds(season.competition)
  if (round > first) {
    const winners = matchesOfRound(season, round - 1).map(winnerOf)
    return winners.flatMap((home, i) => {
      const away = winners[i + 1]
      return i % 2 === 0 && away ? [[home, away] satisfies Pair] : []
    })
  }
  const teams = qualified(season)
  const half = teams.length / 2
  return teams.slice(0, half).flatMap((home, i) => {
    const away = teams[half + ((i + 1) % half)]
    return away ? [[home, away] satisfies Pair] : []
  })
}

const roundNames: Record<number, string> = { 1: 'Final', 2: 'Semifinals', 4: 'Quarterfinals' }

/** How many matches a round may have, and rounds a season, to find them by id. */
const matchesKept = 32
const roundsKept = 64

/**
 * How sought after each hour of the day (UTC) is. Few countries are awake while Europe and America
 * sleep, so they play then: this keeps about twenty matches live at any time.
 */
// biome-ignore format: the hours of a day
const hourWeights = [41, 39, 46, 58, 70, 100, 94, 57, 30, 10, 9, 9, 9, 9, 8, 8, 8, 8, 8, 8, 9, 10, 28, 42]

/** Kick-off is from 10:00 to 22:45 where the home team lives. */
const kickOffHours = Array.from({ length: 13 }, (_, i) => 10 + i)

function kickOff(id: number, home: Team, midnight: number): number {
  const { utcOffset } = home.country
  const weights = kickOffHours.map(
    (local) => hourWeights[(24 + Math.floor(local - utcOffset)) % 24] ?? 0,
  )
  let rest = spread(id) * weights.reduce((sum, weight) => sum + weight)
  const place = weights.findIndex((weight) => {
    rest -= weight
    return rest < 0
  })
  const quarter = [0, 0, 15, 30, 45][id % 5] ?? 0
  return midnight + ((kickOffHours[place] ?? 20) - utcOffset) * hour + quarter * minute
}

function fateOf(id: number): Match['fate'] {
  const chance = new Random('fate', id).next()
  return chance < 0.009 ? 'postponed' : chance < 0.018 ? 'canceled' : 'played'
}

const roundWithKey = rememberLast(2500, (key): Match[] => {
  const season = seasonOf(Math.floor(key / roundsKept))
  const round = key % roundsKept
  const matchWeek = season?.weeks[round]
  if (!season || matchWeek === undefined) return []
  const { competition } = season
  const isKnockOut = round >= groupRounds(competition)
  const groups = isKnockOut
    ? [knockOutPairs(season, round)]
    : groupsOf(season).map((teams) => pairsOfRound(teams, round))
  const stages = stagesOf(competition)
  let number = 0
  return groups.flatMap((pairs, group) =>
    pairs.map(([home, away]) => {
      const id = key * matchesKept + number++
      const { days } = competition.calendar
      const midnight = startOfWeek(matchWeek) + (days[id % days.length] ?? 0) * day
      const stage = stages[isKnockOut || competition.groups < 2 ? 0 : group + 1]
      if (!stage) throw new RangeError(`Match ${id} belongs to no stage`)
      return {
        id,
        season,
        stage,
        round: round + 1,
        ...(isKnockOut && {
          roundName: roundNames[pairs.length] ?? `Round of ${pairs.length * 2}`,
        }),
        home,
        away,
        start: kickOff(id, home, midnight),
        fate: isKnockOut || competition.qualifiers ? 'played' : fateOf(id),
        needsWinner: isKnockOut,
        drawnAt: isKnockOut && round > 0 ? startOfWeek((season.weeks[round - 1] ?? 0) + 1) : 0,
      }
    }),
  )
})

/** `round` counts from 0. */
export const matchesOfRound = (season: Season, round: number): Match[] =>
  roundWithKey(season.id * roundsKept + round)

export function matchOf(id: number): Match | null {
  return roundWithKey(Math.floor(id / matchesKept))[id % matchesKept] ?? null
}

/** At most one round of a competition is played in a match week. */
export function matchesInWeek(competition: Competition, number: number): Match[] {
  const season = seasonAt(competition, number)
  const round = season.weeks.indexOf(number)
  return round < 0 ? [] : matchesOfRound(season, round)
}

const matchesOfWeek = rememberLast(6, (number) =>
  competitions.flatMap((competition) => matchesInWeek(competition, number)),
)

/** The matches that start in a span of time, as far as their teams are known now. */
export function matchesBetween(from: number, to: number, now: number): Match[] {
  const found: Match[] = []
  // Far from Greenwich a match week starts and ends some hours earlier or later.
  for (let number = weekAt(from - day); number <= weekAt(to + day); number++) {
    for (const match of matchesOfWeek(number)) {
      if (match.start >= from && match.start < to && match.drawnAt <= now) found.push(match)
    }
  }
  return found
}

export const seasonMatches = (season: Season): Match[] =>
  season.weeks.flatMap((_, round) => matchesOfRound(season, round))
