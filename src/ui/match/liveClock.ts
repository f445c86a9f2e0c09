import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'

const silence = 60_000

/** The time up to which a match can be told: a while after nothing more was heard, its clock stops. */
export const toldTime = (now: number, lastHeard: number) => Math.min(now, lastHeard + silence)

/** The periods that a clock measures: the minute in which each begins and the one in which it ends. */
const periods: Record<string, { begin: number; end: number }> = {
  '1st half': { begin: 0, end: 45 },
  '2nd half': { begin: 45, end: 90 },
  '1st extra': { begin: 90, end: 105 },
  '2nd extra': { begin: 105, end: 120 },
}

/** How the clock of a live match stands. */
interface ClockReading {
  /** Whole seconds, told on from period to period: the second half begins with 2700. */
  seconds: number
  /** The minute in which the period ends; what is played beyond it was added. */
  end: number
}

/** Reads the clock of a live match; where none runs, a word or "-" stands in its place. */
export function readClock({ status, time, statusTime }: Event, now: number): ClockReading | string {
  const description = status?.description ?? '-'
  const period = periods[description]
  if (!period) return pauseText(description)
  const start = time?.currentPeriodStartTimestamp
  if (!start || !statusTime) return '-'
  const elapsed = Math.max(0, Math.floor(now / 1000 - start))
  return { seconds: period.begin * 60 + elapsed, end: period.end }
}

/** Between the periods the service's own word stands. */
function pauseText(description: string): string {
  if (description === 'Halftime') return text('ht_status')
  return description === 'Penalties' ? text('penalties_short') : translated(description)
}

/** The running minute, such as "12'" or "45'+". */
export function liveMinuteText(event: Event, now: number): string {
  const clock = readClock(event, now)
  if (typeof clock === 'string') return clock
  const minute = Math.floor(clock.seconds / 60) + 1
  return minute > clock.end ? `${clock.end}'+` : `${minute}'`
}
