import { managerOf } from './managers'
import type { Match } from './matches'
import { Random } from './random'
import { remember } from './remember'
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

export interface Period {
  description: '1st half' | '2nd half' | '1st extra' | '2nd extra' | 'Penalties'
  /** Seconds since kick-off. */
  start: number
  end: number
  /** The minute it starts with, less one. */
  from: number
  added: number
}

/** All that will happen in a match. */
export interface Course {
  periods: Period[]
  moments: Moment[]
}

export const isGoal = ({ kind }: Moment) =>
  kind === 'goal' || kind === 'penalty' || kind === 'ownGoal'

function period(
  description: Period['description'],
  start: number,
  from: number,
  length: number,
  added: number,
): Period {
  return { description, start, end: start + (length + added) * minute, from, added }
}

class Plan {
  readonly moments: Moment[] = []
  private readonly random: Random
  private readonly homeEdge: number

  constructor(private readonly match: Match) {
    const { id, home, away } = match
    this.random = new Random('course', id)
    this.homeEdge = Math.exp((home.strength - away.strength) * 1.1)
  }

  added(from: number, to: number) {
    return this.random.between(from, to)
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
      const goals = share * (isHome ? 1.5 * this.homeEdge : 1.15 / this.homeEdge)
      for (let i = this.random.count(goals); i > 0; i--) {
        this.add(this.goalKind(), isHome, period)
        if (this.random.chance(0.06)) this.confirm()
      }
      for (let i = this.random.count(share * 1.9); i > 0; i--) this.add('yellow', isHome, period)
      if (this.random.chance(share * 0.09)) this.add('red', isHome, period, 0.3)
      if (
        this.random.chance(share * 0.05) &&
        managerOf(isHome ? this.match.home : this.match.away)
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

  isLevel() {
    return leadOf(this.moments) === 0
  }

  /** Five kicks each, then one each, until it is decided; returns when that is. */
  shootOut(start: number): number {
    const scored = [0, 0]
    for (let kick = 0; ; kick++) {
      const side = kick % 2
      const at = start + (kick + 1) * 50
      const isIn = this.random.chance(0.76)
      if (isIn) scored[side] = (scored[side] ?? 0) + 1
      this.moments.push({
        kind: isIn ? 'scoredKick' : 'missedKick',
        isHome: side === 0,
        minute: 120,
        added: 0,
        at,
      })
      const [home = 0, away = 0] = scored
      const [homeLeft, awayLeft] =
        kick < 10 ? [5 - Math.ceil((kick + 1) / 2), 5 - Math.floor((kick + 1) / 2)] : [0, 1 - side]
      if (home > away + awayLeft || away > home + homeLeft) return at + 20
    }
  }
}

export const courseOf = remember((match: Match): Course => {
  const plan = new Plan(match)
  const first = period('1st half', 0, 0, 45, plan.added(0, 3))
  const second = period('2nd half', first.end + 15 * minute, 45, 45, plan.added(2, 6))
  const periods = [first, second]
  plan.play(first)
  plan.play(second)
  plan.substitute(second)
  if (match.needsWinner && plan.isLevel()) {
    const third = period('1st extra', second.end + 5 * minute, 90, 15, 1)
    const fourth = period('2nd extra', third.end + 2 * minute, 105, 15, plan.added(0, 2))
    periods.push(third, fourth)
    plan.play(third)
    plan.play(fourth)
    if (plan.isLevel()) {
      const start = fourth.end + 4 * minute
      const end = plan.shootOut(start)
      periods.push({ description: 'Penalties', start, end, from: 120, added: 0 })
    }
  }
  return { periods, moments: plan.moments.sort((a, b) => a.at - b.at) }
})

export const countOf = (moments: Moment[], isHome: boolean, ...kinds: Moment['kind'][]): number =>
  moments.filter((moment) => moment.isHome === isHome && kinds.includes(moment.kind)).length

/** The side's goals out of moments, without the kicks of a shoot-out. */
export const goalsOf = (moments: Moment[], isHome: boolean): number =>
  countOf(moments, isHome, 'goal', 'penalty', 'ownGoal')

export const kicksScored = (moments: Moment[], isHome: boolean): number =>
  countOf(moments, isHome, 'scoredKick')

/** Above 0 when the home side is ahead, below when the away side is; a shoot-out decides too. */
export const leadOf = (moments: Moment[]): number =>
  goalsOf(moments, true) - goalsOf(moments, false) ||
  kicksScored(moments, true) - kicksScored(moments, false)
