/*
 * Replays the deeds of a match up to a given time into one record for each player, with minutes,
 * counts and a rating. Starters are entered first, then the deeds run in the order of the cast, so
 * a substitute needs his substitution listed before his own deeds. Goals against and ratings come
 * last, when the score so far is known.
 */
import { castOf, type Deed } from './cast'
import { goalsOf } from './course'
import type { Match } from './match'
import type { Player } from './players'
import { Random } from './random'
import type { Period } from './result'
import type { Team } from './teams'

/** What a player has done in a match so far. */
export interface Performance {
  player: Player
  team: Team
  minutes: number
  goals: number
  penaltyGoals: number
  penaltiesTaken: number
  penaltiesWon: number
  assists: number
  yellowCards: number
  secondYellows: number
  redCards: number
  /** Goals against his team; for goalkeepers and defenders this is what counts. */
  conceded: number
  /** From 3.0 to 10.0. */
  rating: number
}

const oneDecimal = (value: number) => Math.round(value * 10) / 10

export function emptyPerformance(player: Player, team: Team, minutes: number): Performance {
  return {
    player,
    team,
    minutes,
    goals: 0,
    penaltyGoals: 0,
    penaltiesTaken: 0,
    penaltiesWon: 0,
    assists: 0,
    yellowCards: 0,
    secondYellows: 0,
    redCards: 0,
    conceded: 0,
    rating: 0,
  }
}

/** Enters what was done into the performances of those who did it. */
function enter(deed: Deed, own: Performance, partner: Performance | undefined) {
  // A substitution has no case here, as it changes only minutes, and the caller settles those.
  switch (deed.kind) {
    case 'goal':
      own.goals++
      if (partner) partner.assists++
      break
    case 'penalty':
      own.goals++
      // Penalty goals are also part of the goals, so the two must not be added together.
      own.penaltyGoals++
      own.penaltiesTaken++
      if (partner) partner.penaltiesWon++
      break
    case 'missedPenalty':
      own.penaltiesTaken++
      if (partner) partner.penaltiesWon++
      break
    case 'yellow':
      own.yellowCards++
      break
    case 'red':
      own.redCards++
      if (deed.isSecondYellow) own.secondYellows++
      break
  }
}

function rate(performance: Performance, lead: number, random: Random): number {
  const { player, goals, assists, yellowCards, redCards, conceded, minutes } = performance
  const defends = player.position === 'G' || player.position === 'D'
  // A midfielder of skill 0.5 with one goal, a draw of 0.5 and a lead of 1 gets 6.1 + 0.55 + 0.2 +
  // 0.9 + 0.15 = 7.9. A defender's bonus of 0.4 is used up by the third goal against: 0.4 - 0.45 =
  // -0.05.
  const rating =
    6.1 +
    random.next() * 1.1 +
    player.skill * 0.4 +
    goals * 0.9 +
    assists * 0.5 -
    yellowCards * 0.3 -
    redCards * 1.4 +
    Math.max(-3, Math.min(3, lead)) * 0.15 +
    (defends && minutes > 45 ? 0.4 - conceded * 0.15 : 0)
  return oneDecimal(Math.max(3, Math.min(10, rating)))
}

/** By player id: everybody who has been on the pitch by now. */
export function performancesOf(match: Match, now: number): Map<number, Performance> {
  const found = new Map<number, Performance>()
  if (match.fate !== 'played' || now < match.start) return found
  const elapsed = now - match.start
  const cast = castOf(match)
  const minute = minuteAt(cast.periods, elapsed)
  for (const player of cast.home.starters)
    found.set(player.id, emptyPerformance(player, match.home, minute))
  for (const player of cast.away.starters)
    found.set(player.id, emptyPerformance(player, match.away, minute))
  const deeds = cast.deeds.filter(({ at }) => at <= elapsed)
  for (const deed of deeds) {
    const { kind, player, partner } = deed
    // At minute 90 a starter who left in minute 60 keeps 90 - 30 = 60 and his substitute starts
    // with 30; if that one leaves in minute 80, he keeps 30 - 10 = 20.
    const since = minute - deed.minute
    if (kind === 'substitution' && partner) {
      const team = deed.isHome ? match.home : match.away
      found.set(partner.id, emptyPerformance(partner, team, Math.max(since, 1)))
    }
    const own = found.get(player.id)
    if (!own) continue
    if (kind === 'substitution' || kind === 'red') own.minutes = Math.max(own.minutes - since, 1)
    enter(deed, own, partner && found.get(partner.id))
  }
  const homeGoals = goalsOf(deeds, true)
  const awayGoals = goalsOf(deeds, false)
  // One stream serves everybody, a draw each in the order of entry. Substitutes come after the
  // starters, so a later entry leaves the draws of earlier players as they were.
  const random = new Random('ratings', match.id)
  for (const performance of found.values()) {
    const isHome = performance.team === match.home
    performance.conceded = isHome ? awayGoals : homeGoals
    performance.rating = rate(performance, (homeGoals - awayGoals) * (isHome ? 1 : -1), random)
  }
  return found
}

export const performancesFor = (team: Team, match: Match, now: number): Performance[] =>
  [...performancesOf(match, now).values()].filter((performance) => performance.team === team)

/** The minute that is being played, without those added to a half. */
function minuteAt(periods: Period[], elapsed: number): number {
  const period = periods.findLast(
    ({ start, description }) => start <= elapsed && description !== 'Penalties',
  )
  if (!period) return 0
  // At half-time the first half is still the last one begun, and this cap holds the minute at 45;
  // a shoot-out likewise stays at 120.
  const length = (period.end - period.start) / 60 - period.added
  return period.from + Math.min(Math.floor((elapsed - period.start) / 60) + 1, length)
}
