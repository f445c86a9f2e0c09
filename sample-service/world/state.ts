import { type Course, courseOf, goalsOf, kicksScored, type Moment, type Period } from './course'
import type { Match } from './matches'

export type Phase = 'notstarted' | 'inprogress' | 'finished' | 'postponed' | 'canceled'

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

function breakAfter(periods: Period[]): string {
  return ['Halftime', 'Awaiting extra time', 'Extra time halftime', 'Awaiting penalties'][
    periods.length - 1
  ] as string
}

export const endOf = ({ periods }: Course): number => periods.at(-1)?.end ?? 0

export const isOver = (match: Match, now: number) =>
  match.fate === 'played' && now >= match.start + endOf(courseOf(match))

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
  const period = periods.at(-1)
  if (elapsed >= endOf(course)) {
    const description = period?.description === 'Penalties' ? 'AP' : 'Ended'
    return { phase: 'finished', description, moments, periods }
  }
  if (period && elapsed < period.end) {
    return { phase: 'inprogress', description: period.description, moments, period, periods }
  }
  return { phase: 'inprogress', description: breakAfter(periods), moments, periods }
}

export interface Score {
  goals: number
  kicks: number
}

export const scoreOf = ({ moments }: State, isHome: boolean): Score => ({
  goals: goalsOf(moments, isHome),
  kicks: kicksScored(moments, isHome),
})
