import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { headToHeadEvents } from '../../data/headToHeadEvents'
import type { Event } from '../../data/records/event'
import { BallLoadingView } from '../BallLoadingView'
import { Card } from '../Card'
import { Guard } from '../Guard'
import { OptionalPart } from '../OptionalPart'
import { LastMeetingCard } from './LastMeetingCard'
import styles from './LastMeetingsList.module.css'

interface LastMeetingsListProps {
  event: Event
  limit: number
  /** Offers the meetings beyond the limit too. */
  expandable?: boolean
}

const title = 'LAST MEETINGS'

/** The earlier matches between the two teams of a match. */
export function LastMeetingsList({ event, limit, expandable }: LastMeetingsListProps) {
  const [showsAll, setShowsAll] = useState(false)
  const query = useQuery(headToHeadEvents(event))
  const placeholder = (
    <Card title={title}>
      <BallLoadingView />
    </Card>
  )
  return (
    <OptionalPart query={query} placeholder={placeholder}>
      {(events) =>
        events.length > 0 && (
          <Card title={title}>
            {events.slice(0, showsAll ? events.length : limit).map((meeting) => (
              <Guard key={meeting.id}>
                <LastMeetingCard event={meeting} />
              </Guard>
            ))}
            {expandable && events.length > limit && (
              <button type="button" className={styles.all} onClick={() => setShowsAll(!showsAll)}>
                Show all
              </button>
            )}
          </Card>
        )
      }
    </OptionalPart>
  )
}
