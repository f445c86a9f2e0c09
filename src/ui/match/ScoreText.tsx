import type { ComponentType } from 'react'
import { type Event, hasBegun } from '#/data/records/event'
import { eventScoreText, goalsOf } from './matchTexts'
import styles from './ScoreText.module.css'

interface ScoreTextProps {
  event: Event
  /** Draws the goals of one side. */
  Goals?: ComponentType<{ count: number }>
}

const Plain = ({ count }: { count: number }) => count

/**
 * The clock time of a match to come, the score of one that runs or is over. What a side has scored
 * in a shoot-out stands in brackets beside its goals.
 */
export function ScoreText({ event, Goals = Plain }: ScoreTextProps) {
  const goals = hasBegun(event) && goalsOf(event)
  if (!goals) return eventScoreText(event)
  return (
    <>
      <Goals count={goals.home} />
      <Penalties count={event.homeScore?.penalties} />
      {' - '}
      <Penalties count={event.awayScore?.penalties} />
      <Goals count={goals.away} />
    </>
  )
}

const Penalties = ({ count }: { count: number | null | undefined }) =>
  count == null ? null : <small className={styles.penalties}>[{count}]</small>
