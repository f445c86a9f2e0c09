import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import type { Event } from '../../data/records/event'
import { formatDate } from '../../l10n/format'
import { text } from '../../l10n/text'

const missing = '-'

/** The moment of the kick-off in milliseconds. */
export const startOf = ({ startTimestamp }: Event): number | null =>
  startTimestamp === null ? null : startTimestamp * 1000

/** A date in the user's language, or "-" for a match whose start is unknown. */
export function startText(event: Event, pattern: string): string {
  const start = startOf(event)
  return start === null ? missing : formatDate(start, pattern)
}

const halves: Record<string, { first: number; last: number }> = {
  '1st half': { first: 1, last: 45 },
  '2nd half': { first: 46, last: 90 },
}

/** The running minute, such as "12'" or "45'+". */
export function liveMinuteText(event: Event, now: number): string {
  const description = event.status?.description ?? ''
  const half = halves[description]
  const periodStart = event.time?.currentPeriodStartTimestamp
  if (!half || !event.statusTime || !periodStart) return description === 'Halftime' ? 'HT' : missing
  const elapsed = Math.max(0, Math.floor((now / 1000 - periodStart) / 60))
  const minute = half.first + elapsed
  return minute > half.last ? `${half.last}'+` : `${minute}'`
}

export const scoreOf = (event: Event, side: 'homeScore' | 'awayScore'): string =>
  String(event[side]?.display ?? missing)

/** The clock time of a match to come, the score of one that runs or is over. */
export function eventScoreText(event: Event): string {
  switch (event.status?.type) {
    case 'notstarted':
      return startText(event, 'HH:mm')
    case 'inprogress':
    case 'finished':
      return `${scoreOf(event, 'homeScore')} - ${scoreOf(event, 'awayScore')}`
    default:
      return missing
  }
}

/** A day as people say it, told by whole local dates, however many hours lie between. */
function dayName(daysAhead: number): string {
  if (daysAhead === 0) return text('today')
  if (daysAhead === 1) return text('tomorrow')
  return daysAhead === -1 ? text('yesterday') : `${Math.abs(daysAhead)} ${text('days')}`
}

/** The day of a match beside its date: "(Today)", "Tomorrow", "(3 Days)". */
export function relativeDayText(event: Event, now: number): string {
  const start = startOf(event)
  const type = event.status?.type
  if (start === null || (type !== 'notstarted' && type !== 'finished')) return ''
  const days = differenceInCalendarDays(start, now)
  return days === 1 ? dayName(days) : `(${dayName(days)})`
}

/** The day on a featured match's small tile. */
export function tileDayText(event: Event, now: number): string {
  const start = startOf(event)
  switch (event.status?.type) {
    case 'notstarted':
      return start === null ? '' : dayName(differenceInCalendarDays(start, now))
    case 'inprogress':
      return event.status.description ?? missing
    case 'finished':
      return start !== null && Math.abs(now - start) < 23 * 3_600_000 ? text('finished') : ''
    default:
      return ''
  }
}

/** The round's own name, else its number, else nothing. */
export function roundText({ roundInfo }: Event): string {
  if (roundInfo?.name) return roundInfo.name
  return roundInfo?.round == null ? '' : `${text('round')} ${roundInfo.round}`
}
