import { courseOf, type Moment } from './course'
import type { Match } from './match'
import { type Period, resultOf } from './result'
import { hour } from './time'

type Phase = 'notstarted' | 'inprogress' | 'finished' | 'postponed' | 'canceled'

/** A match as it stands at some time. */
export interface State {
  phase: Phase
  description: string
  /** What has happened so far, oldest first. */
  moments: Moment[]
  /** The half that is being played. */
  period?: Period
  /** Those that have begun. */
  periods: Period[]
}

const texts: Partial<Record<Phase, string>> = {
  notstarted: 'Not started',
  postponed: 'Postponed',
  canceled: 'Canceled',
}

const breaksAfter: Partial<Record<Period['description'], string>> = {
  '1st half': 'Halftime',
  '2nd half': 'Awaiting extra time',
  '1st extra': 'Extra time halftime',
  '2nd extra': 'Awaiting penalties',
}

const endsAfter: Partial<Record<Period['description'], string>> = {
  '2nd extra': 'AET',
  Penalties: 'AP',
}

/** No match takes longer, not even with extra time and penalties. */
export const longestMatch = 4 * hour

export function isOver(match: Match, now: number): boolean {
  const elapsed = now - match.start
  if (match.fate !== 'played' || elapsed < 0) return false
  return elapsed >= longestMatch || elapsed >= resultOf(match).end
}

export function stateOf(match: Match, now: number): State {
  const waiting = (phase: Phase): State => ({
    phase,
    description: texts[phase] ?? '',
    moments: [],
    periods: [],
  })
  if (match.fate !== 'played') return waiting(match.fate)
  if (now < match.start) return waiting('notstarted')
  const course = courseOf(match)
  const elapsed = now - match.start
  const periods = course.periods.filter(({ start }) => start <= elapsed)
  const moments = course.moments.filter(({ at }) => at <= elapsed)
  const period = periods.at(-1) as Period
  if (isOver(match, now)) {
    const description = endsAfter[period.description] ?? 'Ended'
    return { phase: 'finished', description, moments, periods }
  }
  if (elapsed < period.end) {
    return { phase: 'inprogress', description: period.description, moments, period, periods }
  }
  const description = breaksAfter[period.description] ?? ''
  return { phase: 'inprogress', description, moments, periods }
}
