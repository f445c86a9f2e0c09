import type { Match } from './match'
import { Random } from './random'
import { resultOf } from './result'
import { groupsOf, type Pair } from './round-robin'
import type { Season } from './seasons'
import { tableOf } from './tables'
import type { Team } from './teams'

/** The first of each group, then the second of each, and so on; all teams where there are none. */
function qualified(season: Season, groupMatches: Match[]): Team[] {
  const { id, competition } = season
  if (competition.groups === 0) return new Random('draw', id).shuffled(competition.teams)
  const tables = groupsOf(season).map((teams) => {
    const matches = groupMatches.filter(({ home }) => teams.includes(home))
    return tableOf(teams, matches, Number.POSITIVE_INFINITY)
  })
  const places = competition.qualifiers / competition.groups
  return Array.from({ length: places }, (_, place) =>
    tables.flatMap((rows) => rows[place]?.team ?? []),
  ).flat()
}

/** The better half plays the other one, and nobody meets a team of his own group. */
export function firstPairs(season: Season, groupMatches: Match[]): Pair[] {
  const teams = qualified(season, groupMatches)
  const half = teams.length / 2
  return teams.slice(0, half).flatMap((home, i) => {
    const away = teams[half + ((i + 1) % half)]
    return away ? [[home, away] satisfies Pair] : []
  })
}

export const winnerOf = (match: Match): Team => (resultOf(match).lead > 0 ? match.home : match.away)

/** Winners of neighbouring matches meet in the next round. */
export function nextPairs(roundBefore: Match[]): Pair[] {
  const winners = roundBefore.map(winnerOf)
  return winners.flatMap((home, i) => {
    const away = winners[i + 1]
    return i % 2 === 0 && away ? [[home, away] satisfies Pair] : []
  })
}

const names: Record<number, string> = { 1: 'Final', 2: 'Semifinals', 4: 'Quarterfinals' }

export const nameOfRound = (matches: number) => names[matches] ?? `Round of ${matches * 2}`
