import type { Event } from '../../../data/records/event'

/** The minutes of a half. */
const half = 45
const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "12:05", "45'+ 02:03", "75:09", "90'+ 3:07", "HT", or "-" where the service gives no time. */
export function liveClockText({ status, time, statusTime }: Event, now: number): string {
  const description = status?.description
  const isFirst = description === '1st half'
  if (!isFirst && description !== '2nd half') return description === 'Halftime' ? 'HT' : '-'
  const start = time?.currentPeriodStartTimestamp
  if (!start || !statusTime) return '-'

  const elapsed = Math.max(0, Math.floor(now / 1000 - start))
  const minutes = Math.floor(elapsed / 60)
  const seconds = twoDigits(elapsed % 60)
  const added = minutes - half
  if (added < 0) return `${twoDigits(isFirst ? minutes : minutes + half)}:${seconds}`
  if (isFirst) return `45'+ ${twoDigits(added)}:${seconds}`
  return added < 91 ? `90'+ ${added}:${seconds}` : "90'+"
}
