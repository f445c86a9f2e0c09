import type { Match } from './match'
import { Random } from './random'
import { minute } from './time'

/** A part of a match, with the goals that fall in it. */
export interface Period {
  description: '1st half' | '2nd half' | '1st extra' | '2nd extra' | 'Penalties'
  /** Seconds since kick-off. */
  start: number
  end: number
  /** The minute it starts with, less one. */
  from: number
  added: number
  homeGoals: number
  awayGoals: number
}

/** How a match goes, in numbers. Tables ask for thousands, so it has nothing that they don't need. */
interface Result {
  periods: Period[]
  /** Without the kicks of a shoot-out. */
  homeGoals: number
  awayGoals: number
  /** Whether each kick of a shoot-out goes in; the home side begins, then they take turns. */
  kicks: boolean[]
  /** Above 0 when the home side wins, below when the away side does; a shoot-out decides too. */
  lead: number
  /** Seconds since kick-off. */
  end: number
}

const secondsOfKick = 50

/** Five kicks each, then one each, until it is decided. */
function shootOut(random: Random) {
  const kicks: boolean[] = []
  for (let lead = 0; ; ) {
    const isHome = kicks.length % 2 === 0
    const isIn = random.chance(0.76)
    if (isIn) lead += isHome ? 1 : -1
    const taken = kicks.push(isIn)
    const homeLeft = Math.max(5 - Math.ceil(taken / 2), 0)
    const awayLeft = taken < 10 ? 5 - Math.floor(taken / 2) : taken % 2
    if (lead > awayLeft || -lead > homeLeft) return { kicks, lead }
  }
}

export const timeOfKick = (period: Period, kick: number) =>
  period.start + (kick + 1) * secondsOfKick

export function resultOf({ id, home, away, needsWinner }: Match): Result {
  const random = new Random('result', id)
  const homeEdge = Math.exp((home.strength - away.strength) * 1.1)
  const result: Result = { periods: [], homeGoals: 0, awayGoals: 0, kicks: [], lead: 0, end: 0 }

  function play(
    description: Period['description'],
    pause: number,
    from: number,
    length: number,
    added: number,
  ) {
    const share = (length + added) / 96
    const homeGoals = random.count(share * 1.5 * homeEdge)
    const awayGoals = random.count((share * 1.15) / homeEdge)
    const start = result.end + pause * minute
    const end = start + (length + added) * minute
    result.periods.push({ description, start, end, from, added, homeGoals, awayGoals })
    result.homeGoals += homeGoals
    result.awayGoals += awayGoals
    result.lead += homeGoals - awayGoals
    result.end = end
  }

  play('1st half', 0, 0, 45, random.between(0, 3))
  play('2nd half', 15, 45, 45, random.between(2, 6))
  if (!needsWinner || result.lead !== 0) return result
  play('1st extra', 5, 90, 15, 1)
  play('2nd extra', 2, 105, 15, random.between(0, 2))
  if (result.lead !== 0) return result
  const { kicks, lead } = shootOut(random)
  const start = result.end + 4 * minute
  const end = start + kicks.length * secondsOfKick + 20
  const penalties = { start, end, from: 120, added: 0, homeGoals: 0, awayGoals: 0 }
  result.periods.push({ description: 'Penalties', ...penalties })
  return { ...result, kicks, lead, end }
}
