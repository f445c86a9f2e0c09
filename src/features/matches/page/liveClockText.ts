import type { Event } from '#/data/records/event'
import { readClock } from '#/ui/match/liveClock'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "12:05", "45'+ 02:03", "75:09", "90'+ 3:07", or what stands in place of the time: "HT". */
export function liveClockText(event: Event, now: number): string {
  const clock = readClock(event, now)
  if (typeof clock === 'string') return clock
  const minutes = Math.floor(clock.seconds / 60)
  const seconds = twoDigits(clock.seconds % 60)
  const added = minutes - clock.end
  if (added < 0) return `${twoDigits(minutes)}:${seconds}`
  if (clock.end === 45) return `45'+ ${twoDigits(added)}:${seconds}`
  return added < 91 ? `${clock.end}'+ ${added}:${seconds}` : `${clock.end}'+`
}
