import { memo } from 'react'
import { type Event, isLive } from '../../data/records/event'
import { useClock } from '../clock'
import { CompetitionLogo, TeamCrest } from '../Picture'
import styles from './LastMeetingCard.module.css'
import { eventScoreText, relativeDayText, startText } from './matchTexts'
import { openMatchPage } from './openMatchPage'

/** An earlier meeting: when, in which competition, and how it ended. A tap opens it. */
export const LastMeetingCard = memo(function LastMeetingCard({ event }: { event: Event }) {
  const { homeTeam, awayTeam, tournament } = event
  const day = useClock((now) => relativeDayText(event, now))
  return (
    <button type="button" className={styles.card} onClick={() => openMatchPage(event)}>
      <span className={styles.caption}>
        <span className={styles.date}>
          {startText(event, 'EEEE, dd MMM, yyyy')}
          {'  '}
          {day}
        </span>
        <span className={styles.tournament}>
          <CompetitionLogo id={tournament?.uniqueTournament?.id} size={16} />
          <span>{tournament?.name ?? '-'}</span>
        </span>
      </span>
      <span className={styles.teams}>
        <span className={styles.home}>{homeTeam?.name ?? '-'}</span>
        <TeamCrest id={homeTeam?.id} size={24} />
        <span className={`${styles.score} ${isLive(event) ? styles.live : ''}`}>
          {eventScoreText(event)}
        </span>
        <TeamCrest id={awayTeam?.id} size={24} />
        <span>{awayTeam?.name ?? '-'}</span>
      </span>
    </button>
  )
})
