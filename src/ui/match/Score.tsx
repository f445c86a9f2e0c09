import { IconClock } from '@tabler/icons-react'
import { useState } from 'react'
import { type Event, hasBegun } from '../../data/records/event'
import { scoreOf } from './matchTexts'
import styles from './Score.module.css'

/** The score between the two teams of a row; a goal that comes while it is looked at lights up. */
export function Score({ event }: { event: Event }) {
  const type = event.status?.type
  if (type === 'notstarted') return <IconClock className={styles.coming} size={20} aria-hidden />
  if (type === 'canceled') return <span className={styles.score}>- : -</span>
  if (!hasBegun(event)) return <span className={styles.score} />
  const penalties = event.status?.description === 'AP'
  return (
    <span className={styles.score}>
      <Goals count={scoreOf(event, 'homeScore')} />
      {penalties && <Penalties count={event.homeScore?.penalties} />}
      {' - '}
      {penalties && <Penalties count={event.awayScore?.penalties} />}
      <Goals count={scoreOf(event, 'awayScore')} />
    </span>
  )
}

const Penalties = ({ count }: { count: number | null | undefined }) => (
  <small className={styles.penalties}>[{count ?? '-'}]</small>
)

function Goals({ count }: { count: string }) {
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
