/*
 * Builds the matches of a season one round at a time, on demand, and finds them by id, week or
 * span of time. Season and round are packed into one key, and every lookup ends in the one
 * remembered function that turns a key into a round. A knock-out round is paired from the rounds
 * before it, so building one can reach back to the start of the season.
 */
import { type Competition, competitions } from './competitions'
import { kickOff } from './kick-off'
import { firstPairs, nameOfRound, nextPairs } from './knock-out'
import type { Match } from './match'
import { Random } from './random'
import { rememberLast } from './remember'
import { groupsOf, type Pair, pairsOfRound } from './round-robin'
import { groupRounds, type Season, seasonAt, seasonOf } from './seasons'
import { stagesOf } from './stages'
import { day, hour, startOfWeek, weekAt } from './time'

/** How many matches a round may have, and rounds a season, to find them by id. */
const matchesKept = 32
const roundsKept = 64

/** Only in leagues: a cup must go on. */
function fateOf(id: number): Match['fate'] {
  const chance = new Random('fate', id).next()
  return chance < 0.009 ? 'postponed' : chance < 0.018 ? 'canceled' : 'played'
}

function knockOutPairs(season: Season, round: number): Pair[] {
  const first = groupRounds(season.competition)
  // Goes back one round at a time until the first knock-out round, which is paired from all group
  // rounds together.
  if (round > first) return nextPairs(matchesOfRound(season, round - 1))
  const groupMatches = season.weeks.slice(0, first).flatMap((_, i) => matchesOfRound(season, i))
  return firstPairs(season, groupMatches)
}

const roundWithKey = rememberLast(2500, (key): Match[] => {
  const season = seasonOf(Math.floor(key / roundsKept))
  const round = key % roundsKept
  const matchWeek = season?.weeks[round]
  // An unknown season or a round past its last week gives an empty round, which `matchOf` turns
  // into null.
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
      // The number runs on across groups, so it is also the index in the flattened round, as
      // `matchOf` needs. Season 3, round 5, number 2: key 3 * 64 + 5 = 197, id 197 * 32 + 2 =
      // 6306. A 33rd match would get the first id of the next key.
      const id = key * matchesKept + number++
      const { days } = competition.calendar
      const midnight = startOfWeek(matchWeek) + (days[id % days.length] ?? 0) * day
      // Stage 0 serves knock-out rounds and undivided competitions; otherwise group 0 has stage 1,
      // and so on.
      const stage = stages[isKnockOut || competition.groups < 2 ? 0 : group + 1]
      if (!stage) throw new RangeError(`Match ${id} belongs to no stage`)
      // Later knock-out pairs count as drawn once the week of the round before is over; a
      // `drawnAt` of 0 means known from the start.
      return {
        id,
        season,
        stage,
        round: round + 1,
        roundName: isKnockOut ? nameOfRound(pairs.length) : undefined,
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

/** Far from Greenwich a day's matches start up to two hours before it or six after it. */
const [earliest, latest] = [-2 * hour, 30 * hour]

const playsBetween = ({ calendar }: Competition, number: number, from: number, to: number) =>
  calendar.days.some((each) => {
    const midnight = startOfWeek(number) + each * day
    return midnight + earliest < to && midnight + latest > from
  })

/** The matches that start in a span of time, as far as their teams are known now. */
export function matchesBetween(from: number, to: number, now: number): Match[] {
  const found: Match[] = []
  // Looks back 30 hours because a match at 03:00 on the first day of a week can belong to the last
  // day of the week before.
  for (let number = weekAt(from - latest); number <= weekAt(to - earliest); number++) {
    for (const competition of competitions) {
      if (!playsBetween(competition, number, from, to)) continue
      for (const match of matchesInWeek(competition, number)) {
        if (match.start >= from && match.start < to && match.drawnAt <= now) found.push(match)
      }
    }
  }
  return found
}

export const matchesOfSeason = (season: Season): Match[] =>
  season.weeks.flatMap((_, round) => matchesOfRound(season, round))
