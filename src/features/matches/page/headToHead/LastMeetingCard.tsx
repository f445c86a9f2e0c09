import { memo } from 'react'
import type { Event } from '#/data/records/event'
import { useClock } from '#/ui/clock'
import { MatchLink } from '#/ui/match/MatchLink'
import { relativeDayText, startText } from '#/ui/match/matchTexts'
import { TeamsLine } from '#/ui/match/TeamsLine'
import { CompetitionLogo } from '#/ui/Picture'
import styles from './LastMeetingCard.module.css'

/** An earlier meeting: when, in which competition, and how it ended. A tap opens it. */
export const LastMeetingCard = memo(function LastMeetingCard({ event }: { event: Event }) {
  const { tournament } = event
  const day = useClock((now) => relativeDayText(event, now))
  return (
    <MatchLink event={event} className={styles.card}>
      <span className={styles.caption}>
        <span className={styles.date}>
          {startText(event, 'EEEE, dd MMM, yyyy')}
          {'  '}
          {day}
        </span>
        <span className={styles.tournament}>
          <CompetitionLogo id={tournament?.uniqueTournament?.id} size={16} />
          <span className={styles.name}>{tournament?.name ?? '-'}</span>
        </span>
      </span>
      <TeamsLine event={event} />
    </MatchLink>
  )
})
