import { memo } from 'react'
import { type Event, isLive } from '#/data/records/event'
import { text } from '#/l10n/text'
import { useClock } from '../clock'
import { CompetitionLogo } from '../Picture'
import styles from './CompactMatchRow.module.css'
import { MatchLink } from './MatchLink'
import { relativeDayText, startText, tournamentText } from './matchTexts'
import { outcomeColour, outcomeFor } from './outcome'
import { TeamsLine } from './TeamsLine'

interface CompactMatchRowProps {
  event: Event
  /** The team whose matches these are: the badge tells how it fared. */
  teamId?: number | undefined
}

/** A match among those of many days: what it is part of, when it is, how it stands or ended. */
export const CompactMatchRow = memo(function CompactMatchRow(props: CompactMatchRowProps) {
  const { event, teamId } = props
  const { tournament, status } = event
  const day = useClock((now) => relativeDayText(event, now))
  const outcome = teamId === undefined ? '' : outcomeColour(outcomeFor(teamId, event))
  return (
    <MatchLink event={event} data-match={event.id} className={styles.row}>
      <span className={styles.logo}>
        <CompetitionLogo id={tournament?.uniqueTournament?.id} size={12} />
      </span>
      <span className={styles.tournament}>{tournamentText(event)}</span>
      <span className={styles.date}>
        {startText(event, 'EEEE,  dd MMM, yyyy')} <b>{day}</b>
      </span>
      <TeamsLine event={event} />
      {status?.type === 'finished' && (
        <span className={`${styles.badge} ${outcome}`}>{text('FIN')}</span>
      )}
      {isLive(event) && <span className={`${styles.badge} ${styles.live}`}>{text('live')}</span>}
    </MatchLink>
  )
})
