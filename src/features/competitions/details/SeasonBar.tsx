import { formatDay } from '#/l10n/format'
import { useClock } from '#/ui/clock'
import styles from './SeasonBar.module.css'

interface SeasonBarProps {
  /** Its first and its last day, in seconds. */
  start: number | null
  end: number | null
}

/** How much of a season has passed, in whole per cent. */
function passedShare(start: number, end: number, now: number): number {
  const passed = (now / 1000 - start) / (end - start)
  return Math.floor(Math.min(1, Math.max(0, passed)) * 100)
}

/** A season from its first to its last day; without both there is nothing to show. */
export function SeasonBar({ start, end }: SeasonBarProps) {
  const isKnown = start !== null && end !== null && start < end
  const passed = useClock((now) => (isKnown ? passedShare(start, end, now) : 0))
  if (!isKnown) return null
  return (
    <div className={styles.season}>
      <div className={styles.bar}>
        <div style={{ width: `${passed}%` }} />
      </div>
      <span>{formatDay(start, 'dd MMM')}</span>
      <span>{formatDay(end, 'dd MMM')}</span>
    </div>
  )
}
