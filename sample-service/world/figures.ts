import { countOf } from './course'
import type { Match } from './matches'
import { Random } from './random'
import { stateOf } from './state'

/** How often something happens to a side in ninety minutes. */
const perMatch = {
  savedShots: 3,
  missedShots: 4.6,
  blockedShots: 2.8,
  missedChances: 1.4,
  corners: 4.9,
  offsides: 1.9,
  fouls: 11.5,
  throwIns: 19,
  goalKicks: 7.5,
  crosses: 15,
  longBalls: 24,
  duelsWon: 48,
  aerialsWon: 14,
  dribbles: 8,
  tackles: 16,
  interceptions: 9,
  clearances: 17,
  woodwork: 1,
}

type Counted = Record<keyof typeof perMatch, number>

/** What a side has done in a match, or in a part of it. */
export interface Figures extends Counted {
  goals: number
  yellowCards: number
  redCards: number
  /** In per cent. */
  possession: number
  passes: number
  accuratePasses: number
}

const counted = Object.keys(perMatch) as (keyof Counted)[]

/** What a side has done up to some second after kick-off: never less than a while ago. */
function figuresOfSide(match: Match, isHome: boolean, now: number): Figures {
  const { moments, periods } = stateOf(match, now)
  const elapsed = now - match.start
  const seconds = periods
    .filter(({ description }) => description !== 'Penalties')
    .reduce((sum, { start, end }) => sum + Math.min(elapsed, end) - start, 0)
  const share = seconds / (90 * 60)
  const edge = (match.home.strength - match.away.strength) * (isHome ? 1 : -1)
  const random = new Random('figures', match.id, isHome ? 1 : 2)
  const counts = Object.fromEntries(
    counted.map((key) => {
      const luck = (0.5 + random.next()) * (1 + edge * 0.4)
      return [key, Math.floor(perMatch[key] * luck * share)]
    }),
  ) as Counted
  const balance = new Random('possession', match.id).between(-9, 9) * (isHome ? 1 : -1)
  const possession = 50 + Math.round(edge * 20) + balance
  const passes = Math.floor(share * possession * 9)
  return {
    ...counts,
    goals: countOf(moments, isHome, 'goal', 'penalty'),
    yellowCards: countOf(moments, isHome, 'yellow', 'coachBooked'),
    redCards: countOf(moments, isHome, 'red'),
    possession,
    passes,
    accuratePasses: Math.floor(passes * (0.74 + random.next() * 0.15)),
  }
}

export interface FiguresOfBoth {
  home: Figures
  away: Figures
}

export const figuresOf = (match: Match, now: number): FiguresOfBoth => ({
  home: figuresOfSide(match, true, now),
  away: figuresOfSide(match, false, now),
})

/** What came after an earlier time. */
export function figuresSince(later: Figures, earlier: Figures): Figures {
  const entries = Object.entries(later).map(([key, value]) => [
    key,
    key === 'possession' ? value : value - earlier[key as keyof Figures],
  ])
  return Object.fromEntries(entries) as Figures
}
