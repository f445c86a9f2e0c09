import type { Event } from '../../../data/records/event'
import { useClock } from '../../../ui/clock'
import styles from './LiveClock.module.css'
import { liveClockText } from './liveClockText'

/** The running time of a match, to the second. */
export function LiveClock({ event }: { event: Event }) {
  return (
    <div className={styles.place}>
      <span className={styles.clock} role="timer" dir="ltr">
        {useClock((now) => liveClockText(event, now))}
      </span>
    </div>
  )
}
