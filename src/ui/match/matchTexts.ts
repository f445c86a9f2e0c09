import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { type Event, phaseOf } from '#/data/records/event'
import { formatDate, formatDaysAhead } from '#/l10n/format'
import { current } from '#/l10n/locale'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'

const missing = '-'

/** The moment of the kick-off in milliseconds. */
const startOf = ({ startTimestamp }: Event): number | null =>
  startTimestamp === null ? null : startTimestamp * 1000

/** A date in the user's language, or "-" for a match whose start is unknown. */
export function startText(event: Event, pattern: string): string {
  const start = startOf(event)
  return start === null ? missing : formatDate(start, pattern)
}

/** The goals of both sides, or null where nobody tells them. */
export function goalsOf({ homeScore, awayScore }: Event): { home: number; away: number } | null {
  const [home, away] = [homeScore?.display ?? null, awayScore?.display ?? null]
  return home === null || away === null ? null : { home, away }
}

/** The clock time of a match to come, the score of one that runs or is over. */
export function eventScoreText(event: Event): string {
  const phase = phaseOf(event)
  if (phase === 'coming') return startText(event, 'HH:mm')
  const goals = phase && goalsOf(event)
  return goals ? `${goals.home} - ${goals.away}` : missing
}

/** A day as people say it, told by whole local dates, however many hours lie between. */
function dayName(daysAhead: number): string {
  if (daysAhead === 0) return text('today')
  if (daysAhead === 1) return text('tomorrow')
  if (daysAhead === -1) return text('yesterday')
  return current.locale === 'en'
    ? `${Math.abs(daysAhead)} ${text('days')}`
    : formatDaysAhead(daysAhead)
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
      return translated(event.status.description)
    case 'finished':
      return start !== null && Math.abs(now - start) < 23 * 3_600_000 ? text('finished') : ''
    default:
      return phaseOf(event) ? translated(event.status?.description) : ''
  }
}

/** Both teams, with a dash or something else between them: "Barcelona 2 - 1 Real Madrid". */
export const matchName = ({ homeTeam, awayTeam }: Event, between = '-') =>
  `${translated(homeTeam?.name)} ${between} ${translated(awayTeam?.name)}`

/** What a match is part of: "Premier League - Round 12". */
export const tournamentText = (event: Event): string =>
  [event.tournament?.name ?? missing, roundText(event)].filter(Boolean).join(' - ')

/** A round that has a number and no name. */
export const roundNumberText = (number: number | string): string =>
  text('Round %1$s').replace(/%1\$[sd]/, `${number}`)

/** The round's own name, else its number, else nothing. */
export function roundText({ roundInfo }: Event): string {
  if (roundInfo?.name) return translated(roundInfo.name)
  return roundInfo?.round == null ? '' : roundNumberText(roundInfo.round)
}
