import { outcomeFor } from './form'
import type { Match } from './match'
import { resultOf } from './result'
import type { Team } from './teams'

type Test = (match: Match, team: Team) => boolean

const goals = (match: Match, isHome: boolean) => {
  const { homeGoals, awayGoals } = resultOf(match)
  return isHome ? homeGoals : awayGoals
}

/** Told as the number of matches in a row. */
const rows: Record<string, Test> = {
  Wins: (match, team) => outcomeFor(team, match) === 'W',
  Losses: (match, team) => outcomeFor(team, match) === 'L',
  'No losses': (match, team) => outcomeFor(team, match) !== 'L',
  'No wins': (match, team) => outcomeFor(team, match) !== 'W',
  'No goals conceded': (match, team) => goals(match, match.home !== team) === 0,
}

/** Told as "4/5", and true of both teams of a match. */
const shares: Record<string, Test> = {
  'More than 2.5 goals': (match) => goals(match, true) + goals(match, false) > 2.5,
  'Both teams scoring': (match) => goals(match, true) > 0 && goals(match, false) > 0,
}

export interface Streak {
  name: string
  value: string
}

/** What a team did at least twice in a row, up to its last match. */
export function rowsOf(team: Team, newestFirst: Match[]): Streak[] {
  return Object.entries(rows).flatMap(([name, test]) => {
    const end = newestFirst.findIndex((match) => !test(match, team))
    const length = end < 0 ? newestFirst.length : end
    return length > 1 ? [{ name, value: `${length}` }] : []
  })
}

/** What happened in most of the last matches. */
export function sharesOf(team: Team, newestFirst: Match[]): Streak[] {
  const last = newestFirst.slice(0, 5)
  return Object.entries(shares).flatMap(([name, test]) => {
    const times = last.filter((match) => test(match, team)).length
    return times > last.length / 2 ? [{ name, value: `${times}/${last.length}` }] : []
  })
}
