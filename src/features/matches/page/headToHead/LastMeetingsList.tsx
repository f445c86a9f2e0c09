import { useState } from 'react'
import { headToHeadEvents } from '#/data/headToHeadEvents'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { Guard } from '#/ui/Guard'
import { OptionalCard } from '#/ui/OptionalCard'
import { LastMeetingCard } from './LastMeetingCard'
import styles from './LastMeetingsList.module.css'

interface LastMeetingsListProps {
  event: Event
  limit: number
  /** Offers the meetings beyond the limit too. */
  expandable?: boolean
}

/** The earlier matches between the two teams of a match. */
export function LastMeetingsList({ event, limit, expandable }: LastMeetingsListProps) {
  const [showsAll, setShowsAll] = useState(false)
  return (
    <OptionalCard query={headToHeadEvents(event)} title={text('LAST MEETINGS')} height="100px">
      {(events) =>
        events.length > 0 && (
          <>
            {events.slice(0, showsAll ? events.length : limit).map((meeting) => (
              <Guard key={meeting.id}>
                <LastMeetingCard event={meeting} />
              </Guard>
            ))}
            {expandable && events.length > limit && (
              <button type="button" className={styles.all} onClick={() => setShowsAll(!showsAll)}>
                {text('Show all')}
              </button>
            )}
          </>
        )
      }
    </OptionalCard>
  )
}
