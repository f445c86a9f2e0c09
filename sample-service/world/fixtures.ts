import { type Competition, competitionsOf } from './competitions'
import type { Match } from './match'
import { matchesInWeek, matchesOfRound, matchesOfSeason } from './matches'
import { type Season, seasonsOf } from './seasons'
import { isOver, longestMatch } from './state'
import type { Team } from './teams'
import { startOfWeek, weekAt } from './time'

/** Back to the matches played, or on to the present one and those to come. */
export type Direction = 'last' | 'next'

/** A match that never took place is past when its day is. */
const isPast = (match: Match, now: number) =>
  match.fate === 'played' ? isOver(match, now) : match.start < now

/** Matches of some competitions by distance from now, nearest first, as far as they are drawn. */
export function* fixturesOf(
  competitions: Competition[],
  isWanted: (match: Match) => boolean,
  now: number,
  direction: Direction,
  weeks: number,
): Generator<Match> {
  const step = direction === 'last' ? -1 : 1
  const first = weekAt(now) - step
  for (let passed = 0; passed < weeks; passed++) {
    const matches = competitions
      .flatMap((competition) => matchesInWeek(competition, first + passed * step))
      .filter((match) => isWanted(match) && match.drawnAt <= now)
      .filter((match) => isPast(match, now) === (direction === 'last'))
    yield* matches.sort((a, b) => (a.start - b.start) * step)
  }
}

export const playsIn = (team: Team, { home, away }: Match) => home === team || away === team

/** Two years of a team's matches, nearest first. */
export const fixturesOfTeam = (team: Team, now: number, direction: Direction): Generator<Match> =>
  fixturesOf(competitionsOf(team), (match) => playsIn(team, match), now, direction, 104)

/** The matches of a season, nearest first. */
export function fixturesOfSeason(season: Season, now: number, direction: Direction): Match[] {
  const step = direction === 'last' ? -1 : 1
  return matchesOfSeason(season)
    .filter((match) => match.drawnAt <= now && isPast(match, now) === (direction === 'last'))
    .sort((a, b) => (a.round - b.round || a.start - b.start) * step)
}

/** The matches that a team finished last, newest first. */
export function resultsOfTeam(team: Team, now: number, amount: number): Match[] {
  const results: Match[] = []
  for (const match of fixturesOfTeam(team, now, 'last')) {
    if (results.length === amount) break
    if (match.fate === 'played') results.push(match)
  }
  return results
}

/** The finished matches of a team that began in a span of time, newest first. */
export function resultsBetween(team: Team, from: number, to: number, now: number): Match[] {
  const isWanted = (match: Match) =>
    match.fate === 'played' && match.start >= from && match.start < to && playsIn(team, match)
  const end = Math.min(to + longestMatch, now)
  const weeks = weekAt(end) - weekAt(from) + 3
  return [...fixturesOf(competitionsOf(team), isWanted, end, 'last', weeks)]
}

/** What a team has finished in a season, oldest first. */
export const resultsInSeason = (team: Team, season: Season, now: number): Match[] =>
  matchesOfSeason(season).filter((match) => playsIn(team, match) && isOver(match, now))

/** The seasons of a competition in which a team has finished a match, newest first. */
export const seasonsPlayed = (team: Team, competition: Competition, now: number): Season[] =>
  seasonsOf(competition, now).filter((season) =>
    season.weeks.some(
      (week, round) =>
        startOfWeek(week) < now &&
        matchesOfRound(season, round).some((match) => playsIn(team, match) && isOver(match, now)),
    ),
  )

/** Earlier matches of two teams against each other, newest first. */
export function meetingsOf(one: Team, other: Team, now: number): Match[] {
  const shared = competitionsOf(one).filter(({ teams }) => teams.includes(other))
  const isMeeting = (match: Match) =>
    match.fate === 'played' && playsIn(one, match) && playsIn(other, match)
  return [...fixturesOf(shared, isMeeting, now, 'last', 4 * 52)]
}

const pageSize = 15

/**
 * One page of matches that come nearest first; the app wants the oldest first on every page.
 * Page 0 is the one next to now.
 */
export function pageOf(matches: Iterable<Match>, page: number, direction: Direction) {
  const found: Match[] = []
  let hasNextPage = false
  let place = 0
  for (const match of matches) {
    if (place >= (page + 1) * pageSize) {
      hasNextPage = true
      break
    }
    if (place++ >= page * pageSize) found.push(match)
  }
  return { matches: direction === 'last' ? found.reverse() : found, hasNextPage }
}
