import type { PlayerStatistics } from '#/data/records/player'
import { text } from '#/l10n/text'
import { incidentPictures } from '#/ui/match/incidentPictures'
import styles from './PlayerMarks.module.css'

interface PlayerMarksProps {
  statistics: PlayerStatistics | null | undefined
}

/** What a player did in a match: his goals and assists with their number, his cards. */
export const PlayerMarks = ({ statistics }: PlayerMarksProps) => (
  <span className={styles.marks}>
    <Mark count={statistics?.goals} picture="goal" name={text('goals')} isCounted />
    <Mark count={statistics?.assists} picture="assist" name={text('assists')} isCounted />
    <Mark count={statistics?.redCards} picture="redCard" name={text('red_card')} />
    <Mark count={statistics?.yellowCards} picture="yellowCard" name={text('yellow_card')} />
  </span>
)

interface MarkProps {
  count: number | null | undefined
  picture: 'goal' | 'assist' | 'redCard' | 'yellowCard'
  name: string
  isCounted?: boolean
}

const Mark = ({ count, picture, name, isCounted }: MarkProps) =>
  (count ?? 0) > 0 && (
    <span className={styles.mark}>
      <img src={incidentPictures[picture]} alt={name} width={14} height={14} />
      {isCounted && <span className={styles.count}>x{count}</span>}
    </span>
  )
