import { managerOf } from './managers'
import type { Match } from './match'
import { Random } from './random'
import { type Period, resultOf, timeOfKick } from './result'
import { minute } from './time'

/** Something that happens in a match; who did it is for `cast.ts` to say. */
export interface Moment {
  kind:
    | 'goal'
    | 'penalty'
    | 'ownGoal'
    | 'missedPenalty'
    | 'confirmed'
    | 'disallowed'
    | 'yellow'
    | 'red'
    | 'coachBooked'
    | 'substitution'
    | 'scoredKick'
    | 'missedKick'
  /** For the home side; a goal counts for this side. */
  isHome: boolean
  /** As the referee counts, from 1, with the minutes added to a half apart. */
  minute: number
  added: number
  /** Seconds since kick-off. */
  at: number
}

/** All that will happen in a match. */
interface Course {
  periods: Period[]
  moments: Moment[]
}

export const isGoal = ({ kind }: Moment) =>
  kind === 'goal' || kind === 'penalty' || kind === 'ownGoal'

class Plan {
  readonly moments: Moment[] = []
  private readonly random: Random

  constructor(private readonly match: Match) {
    this.random = new Random('course', match.id)
  }

  /** Something at any time of a period, or from a share of it on. */
  private add(
    kind: Moment['kind'],
    isHome: boolean,
    { start, end, from, added }: Period,
    after = 0,
  ) {
    const played = Math.floor((end - start) / minute)
    const elapsed = this.random.between(Math.floor(played * after), played - 1)
    const regular = played - added
    this.moments.push({
      kind,
      isHome,
      minute: from + Math.min(elapsed + 1, regular),
      added: Math.max(elapsed + 1 - regular, 0),
      at: start + elapsed * minute + this.random.between(5, 50),
    })
  }

  private goalKind(): Moment['kind'] {
    const chance = this.random.next()
    return chance < 0.08 ? 'penalty' : chance < 0.11 ? 'ownGoal' : 'goal'
  }

  /** The referee looks at the last goal again. */
  private confirm() {
    const goal = this.moments.at(-1)
    if (goal) this.moments.push({ ...goal, kind: 'confirmed', at: goal.at + 1 })
  }

  play(period: Period) {
    const share = (period.end - period.start) / (96 * minute)
    for (const isHome of [true, false]) {
      for (let i = isHome ? period.homeGoals : period.awayGoals; i > 0; i--) {
        this.add(this.goalKind(), isHome, period)
        if (this.random.chance(0.06)) this.confirm()
      }
      for (let i = this.random.count(share * 1.9); i > 0; i--) this.add('yellow', isHome, period)
      if (this.random.chance(share * 0.09)) this.add('red', isHome, period, 0.3)
      if (
        this.random.chance(share * 0.05) &&
        managerOf(isHome ? this.match.home : this.match.away, this.match.start)
      ) {
        this.add('coachBooked', isHome, period)
      }
      if (this.random.chance(share * 0.03)) this.add('missedPenalty', isHome, period)
      if (this.random.chance(share * 0.07)) this.add('disallowed', isHome, period)
    }
  }

  substitute(period: Period) {
    for (const isHome of [true, false]) {
      for (let i = this.random.between(3, 5); i > 0; i--) {
        this.add('substitution', isHome, period, 0.05)
      }
    }
  }

  shootOut(period: Period, kicks: boolean[]) {
    kicks.forEach((isIn, kick) => {
      this.moments.push({
        kind: isIn ? 'scoredKick' : 'missedKick',
        isHome: kick % 2 === 0,
        minute: 120,
        added: 0,
        at: timeOfKick(period, kick),
      })
    })
  }
}

/** Places in time what the result counts, and what else happens. */
export function courseOf(match: Match): Course {
  const { periods, kicks } = resultOf(match)
  const plan = new Plan(match)
  for (const period of periods) {
    if (period.description === 'Penalties') plan.shootOut(period, kicks)
    else plan.play(period)
    if (period.description === '2nd half') plan.substitute(period)
  }
  return { periods, moments: plan.moments.sort((a, b) => a.at - b.at) }
}

export function countOf(moments: Moment[], isHome: boolean, ...kinds: Moment['kind'][]): number {
  let count = 0
  for (const moment of moments) {
    if (moment.isHome === isHome && kinds.includes(moment.kind)) count++
  }
  return count
}

/** The side's goals out of moments, without the kicks of a shoot-out. */
export const goalsOf = (moments: Moment[], isHome: boolean): number =>
  countOf(moments, isHome, 'goal', 'penalty', 'ownGoal')

export const kicksScored = (moments: Moment[], isHome: boolean): number =>
  countOf(moments, isHome, 'scoredKick')
