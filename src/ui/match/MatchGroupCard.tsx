import { memo } from 'react'
import type { Event } from '#/data/records/event'
import { Guard } from '../Guard'
import { CompactMatchRow } from './CompactMatchRow'
import styles from './MatchGroupCard.module.css'

interface MatchGroupCardProps {
  title: string
  events: readonly Event[]
  teamId?: number | undefined
}

const isUnchanged = (a: MatchGroupCardProps, b: MatchGroupCardProps) =>
  a.title === b.title &&
  a.teamId === b.teamId &&
  a.events.length === b.events.length &&
  a.events.every((event, index) => event === b.events[index])

/** The matches of a round, a month or the like under its name. */
export const MatchGroupCard = memo(function MatchGroupCard(props: MatchGroupCardProps) {
  const { title, events, teamId } = props
  return (
    <section
      data-group
      className={styles.group}
      style={{ containIntrinsicHeight: `${events.length * 4 + 2}rem` }}
    >
      <h2 className={styles.title}>{title}</h2>
      {events.map((event) => (
        <Guard key={event.id}>
          <CompactMatchRow event={event} teamId={teamId} />
        </Guard>
      ))}
    </section>
  )
}, isUnchanged)
