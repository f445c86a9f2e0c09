import { type Event, isLive } from '#/data/records/event'
import { translated } from '#/l10n/translated'
import { TeamCrest } from '../Picture'
import { ScoreText } from './ScoreText'
import styles from './TeamsLine.module.css'

/** Both teams of a match with the score or the time of the kick-off between them. */
export const TeamsLine = ({ event }: { event: Event }) => (
  <span className={styles.teams}>
    <span className={styles.home}>{translated(event.homeTeam?.name)}</span>
    <TeamCrest id={event.homeTeam?.id} size={22} />
    <span className={`${styles.score} ${isLive(event) ? styles.live : ''}`}>
      <ScoreText event={event} />
    </span>
    <TeamCrest id={event.awayTeam?.id} size={22} />
    <span className={styles.name}>{translated(event.awayTeam?.name)}</span>
  </span>
)
