import { IconClock } from '@tabler/icons-react'
import { useState } from 'react'
import { type Event, phaseOf } from '../../data/records/event'
import { goalsOf } from './matchTexts'
import styles from './Score.module.css'

/** The score between the two teams of a row; a goal that comes while it is looked at lights up. */
export function Score({ event }: { event: Event }) {
  const { status, homeScore, awayScore } = event
  if (status?.type === 'canceled') return <span className={styles.score}>- : -</span>
  const phase = phaseOf(event)
  if (phase === 'coming') return <IconClock className={styles.coming} size={20} aria-hidden />
  const goals = phase && goalsOf(event)
  if (!goals) return <span className={styles.score}>{phase && '-'}</span>
  const penalties = status?.description === 'AP'
  return (
    <span className={styles.score}>
      <Goals count={goals.home} />
      {penalties && <Penalties count={homeScore?.penalties} />}
      {' - '}
      {penalties && <Penalties count={awayScore?.penalties} />}
      <Goals count={goals.away} />
    </span>
  )
}

const Penalties = ({ count }: { count: number | null | undefined }) =>
  count == null ? null : <small className={styles.penalties}>[{count}]</small>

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
