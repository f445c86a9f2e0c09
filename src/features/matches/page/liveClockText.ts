import type { Event } from '../../../data/records/event'

const half = 45 * 60
const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "12:05", "45'+ 02:03", "75:09", "90'+ 3:07", "HT", or "-" where the service gives no time. */
export function liveClockText({ status, time, statusTime }: Event, now: number): string {
  const description = status?.description
  const isFirst = description === '1st half'
  if (!isFirst && description !== '2nd half') return description === 'Halftime' ? 'HT' : '-'
  const start = time?.currentPeriodStartTimestamp
  if (!start || !statusTime) return '-'

  const elapsed = Math.max(0, Math.floor(now / 1000 - start))
  const isAdded = elapsed >= half
  const shown = isFirst || isAdded ? elapsed % half : elapsed + half
  const minutes = Math.floor((isAdded ? elapsed - half : shown) / 60)
  const seconds = twoDigits(shown % 60)
  if (!isAdded) return `${twoDigits(minutes)}:${seconds}`
  if (isFirst) return `45'+ ${twoDigits(minutes)}:${seconds}`
  return minutes < 91 ? `90'+ ${minutes}:${seconds}` : "90'+"
}
