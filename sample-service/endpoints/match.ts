/*
 * Answers for a single match at the moment asked about. Each path first passes a gate: the teams
 * must be drawn, and for statistics and best players the match must also have begun and have
 * line-ups. What passes is built from the state, performances and figures at that time, so the
 * same path answers differently as the match goes on.
 */
import { completeEvent } from '../objects/event'
import { incidentsOf } from '../objects/incidents'
import { lineupObject } from '../objects/lineups'
import { shortPlayer } from '../objects/player'
import { statisticsOf } from '../objects/statistics'
import { castOf, hasLineups } from '../world/cast'
import { figuresOf, figuresSince } from '../world/figures'
import { recentRatings } from '../world/form'
import type { Match } from '../world/match'
import { matchOf } from '../world/matches'
import { performancesFor, performancesOf } from '../world/performances'
import { stateOf } from '../world/state'
import type { Team } from '../world/teams'
import { hour } from '../world/time'
import { type Endpoints, found } from './endpoint'

/** The match, once its teams are drawn. */
export function knownMatch(id: string | number, now: number): Match | null {
  const match = matchOf(Number(id))
  // Before the draw a match gives null just like an unknown id, so its pairing does not leak out
  // early.
  return match && match.drawnAt <= now ? match : null
}

/** A match that has begun and that somebody reports on. */
function reportedMatch(id: string, now: number): Match | null {
  const match = knownMatch(id, now)
  return match && match.start <= now && hasLineups(match) ? match : null
}

/** Line-ups are known an hour before kick-off. */
function lineups(match: Match, now: number) {
  // With kick-off at 18:00 the answer is null at 16:59 and there from 17:00 on.
  if (!hasLineups(match) || now < match.start - hour) return null
  const { home, away } = castOf(match)
  const performances = performancesOf(match, now)
  // Ratings from recent matches stand in until this match has performances of its own; from then
  // on the map stays empty.
  const ratings = (team: Team) =>
    performances.size > 0 ? new Map<number, number>() : recentRatings(team, now)
  return {
    confirmed: true,
    home: lineupObject(match.home, home, { performances, ratings: ratings(match.home) }),
    away: lineupObject(match.away, away, { performances, ratings: ratings(match.away) }),
  }
}

function bestPlayer(match: Match, team: Team, now: number) {
  const [best] = performancesFor(team, match, now).sort((a, b) => b.rating - a.rating)
  // With no performances there is no best player and the value is undefined. The rating goes out
  // as text with one decimal, so 8 becomes 8.0.
  return best && { player: shortPlayer(best.player), value: best.rating.toFixed(1) }
}

function statistics(match: Match, now: number) {
  const all = figuresOf(match, now)
  const [first, second] = stateOf(match, now).periods
  // Until a second period exists, everything so far belongs to the first half, so the same figures
  // stand under both names.
  if (!first || !second) return [statisticsOf('All', all), statisticsOf('1st half', all)]
  // A period's end counts from kick-off, so adding the start gives a moment that can be passed as
  // the time. The second half is then what came after it.
  const atHalfTime = figuresOf(match, match.start + first.end)
  const since = {
    home: figuresSince(all.home, atHalfTime.home),
    away: figuresSince(all.away, atHalfTime.away),
  }
  return [
    statisticsOf('All', all),
    statisticsOf('1st half', atHalfTime),
    statisticsOf('2nd half', since),
  ]
}

/** One match, before, while and after it is played. */
export const matchEndpoints: Endpoints = {
  '/event/{id}': ({ now }, id) =>
    found(knownMatch(id, now), (match) => ({ event: completeEvent(match, now) })),
  '/event/{id}/incidents': ({ now }, id) =>
    found(knownMatch(id, now), (match) => ({ incidents: incidentsOf(match, now) })),
  '/event/{id}/lineups': ({ now }, id) =>
    found(knownMatch(id, now), (match) => lineups(match, now)),
  '/event/{id}/statistics': ({ now }, id) =>
    found(reportedMatch(id, now), (match) => ({ statistics: statistics(match, now) })),
  '/event/{id}/best-players': ({ now }, id) =>
    found(reportedMatch(id, now), (match) => ({
      bestHomeTeamPlayer: bestPlayer(match, match.home, now),
      bestAwayTeamPlayer: bestPlayer(match, match.away, now),
    })),
}
