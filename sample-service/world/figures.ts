import { countOf, goalsOf } from './course'
import type { Match } from './match'
import { Random } from './random'
import { type State, stateOf } from './state'

/** What a side has done in a match, in a part of it or in a season. */
export interface Figures {
  /** As in the result. */
  goals: number
  /** Goals that were a gift of the other side. */
  ownGoalsOfOthers: number
  penaltyGoals: number
  penaltiesTaken: number
  savedShots: number
  missedShots: number
  blockedShots: number
  bigChances: number
  missedChances: number
  woodwork: number
  corners: number
  offsides: number
  fouls: number
  yellowCards: number
  redCards: number
  throwIns: number
  goalKicks: number
  /** In per cent of the time; adds up to a multiple of it over several matches. */
  possession: number
  passes: number
  accuratePasses: number
  crosses: number
  longBalls: number
  duelsWon: number
  aerialsWon: number
  dribbles: number
  tackles: number
  interceptions: number
  clearances: number
}

/** The share of ninety minutes that has been played; above 1 in extra time. */
function shareOf(match: Match, { periods }: State, now: number): number {
  let seconds = 0
  for (const { description, start, end } of periods) {
    if (description !== 'Penalties') seconds += Math.min(now - match.start, end) - start
  }
  return seconds / (90 * 60)
}

/** What a side has done up to some time: never less than a while ago. */
function figuresOfSide(match: Match, { moments }: State, isHome: boolean, share: number): Figures {
  const edge = (match.home.strength - match.away.strength) * (isHome ? 1 : -1)
  const balance = new Random(match.id).between(-9, 9) * (isHome ? 1 : -1)
  const possession = 50 + Math.round(edge * 20) + balance
  const passes = Math.floor(share * possession * 9)
  const penaltyGoals = countOf(moments, isHome, 'penalty')
  const random = new Random(match.id, isHome ? 1 : 2)
  const about = (inNinetyMinutes: number) =>
    Math.floor(inNinetyMinutes * (0.5 + random.next()) * (1 + edge * 0.4) * share)
  const goals = goalsOf(moments, isHome)
  const missedChances = about(1.4)
  return {
    goals,
    ownGoalsOfOthers: countOf(moments, isHome, 'ownGoal'),
    penaltyGoals,
    penaltiesTaken: penaltyGoals + countOf(moments, isHome, 'missedPenalty'),
    savedShots: about(3),
    missedShots: about(4.6),
    blockedShots: about(2.8),
    bigChances: Math.ceil(goals / 2) + missedChances,
    missedChances,
    woodwork: about(1),
    corners: about(4.9),
    offsides: about(1.9),
    fouls: about(11.5),
    yellowCards: countOf(moments, isHome, 'yellow', 'coachBooked'),
    redCards: countOf(moments, isHome, 'red'),
    throwIns: about(19),
    goalKicks: about(7.5),
    possession,
    passes,
    accuratePasses: Math.floor(passes * (0.74 + random.next() * 0.15)),
    crosses: about(15),
    longBalls: about(24),
    duelsWon: about(48),
    aerialsWon: about(14),
    dribbles: about(8),
    tackles: about(16),
    interceptions: about(9),
    clearances: about(17),
  }
}

export interface FiguresOfBoth {
  home: Figures
  away: Figures
}

export function figuresOf(match: Match, now: number): FiguresOfBoth {
  const state = stateOf(match, now)
  const share = shareOf(match, state, now)
  return {
    home: figuresOfSide(match, state, true, share),
    away: figuresOfSide(match, state, false, share),
  }
}

/** What came after an earlier time. */
export function figuresSince(later: Figures, earlier: Figures): Figures {
  const entries = Object.entries(later).map(([key, value]) => [
    key,
    key === 'possession' ? value : value - earlier[key as keyof Figures],
  ])
  return Object.fromEntries(entries) as Figures
}
