import { IconClock } from '@tabler/icons-react'
import { useState } from 'react'
import { type Event, phaseOf } from '#/data/records/event'
import styles from './Score.module.css'
import { ScoreText } from './ScoreText'

/** The score between the two teams of a row; a goal that comes while it is looked at lights up. */
export function Score({ event }: { event: Event }) {
  if (event.status?.type === 'canceled') return <span className={styles.score}>- : -</span>
  const phase = phaseOf(event)
  if (phase === 'coming') return <IconClock className={styles.coming} size={20} aria-hidden />
  return <span className={styles.score}>{phase && <ScoreText event={event} Goals={Goals} />}</span>
}

function Goals({ count }: { count: number }) {
  const [known, know] = useState(count)
  return (
    <span
      key={count}
      className={count === known ? undefined : styles.goal}
      onAnimationEnd={() => know(count)}
    >
      {count}
    </span>
  )
}
