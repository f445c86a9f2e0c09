import { memo } from 'react'
import { type Event, isLive } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { useClock } from '../clock'
import { TeamCrest } from '../Picture'
import { MatchLink } from './MatchLink'
import styles from './MatchTile.module.css'
import { tileDayText } from './matchTexts'
import { ScoreText } from './ScoreText'

/** A featured match, as small as it gets: two crests, the day, the score or the time. */
export const MatchTile = memo(function MatchTile({ event }: { event: Event }) {
  const day = useClock((now) => tileDayText(event, now))
  const { homeTeam, awayTeam } = event
  return (
    <MatchLink event={event} className={styles.tile}>
      <span className={styles.teams}>
        <TeamCrest id={homeTeam?.id} size={30} alt={translated(homeTeam?.name)} />
        <span className={styles.versus}>{text('vs')}</span>
        <TeamCrest id={awayTeam?.id} size={30} alt={translated(awayTeam?.name)} />
      </span>
      <span className={`${styles.day} ${isLive(event) ? styles.live : ''}`}>{day}</span>
      <span className={styles.score}>
        <ScoreText event={event} />
      </span>
    </MatchLink>
  )
})
