import { eventQuery } from '#/data/event'
import { queryClient } from '#/data/queryClient'
import type { Event } from '#/data/records/event'
import { useClock } from '#/ui/clock'
import { toldTime } from '#/ui/match/liveClock'
import styles from './LiveClock.module.css'
import { liveClockText } from './liveClockText'

/** The running time of a match, to the second. */
export function LiveClock({ event }: { event: Event }) {
  const lastHeard = () =>
    queryClient.getQueryState(eventQuery(event.id).queryKey)?.dataUpdatedAt ?? 0
  return (
    <div className={styles.place}>
      <span className={styles.clock} role="timer" dir="ltr">
        {useClock((now) => liveClockText(event, toldTime(now, lastHeard())))}
      </span>
    </div>
  )
}
