import type { Event } from '../../data/records/event'
import { Card } from '../Card'
import { CategoryLine } from '../CategoryLine'
import { CompetitionButton } from '../CompetitionButton'
import styles from './MatchInfoHeader.module.css'
import { tournamentText } from './matchTexts'

/** What a match is part of: competition, round and country. */
export function MatchInfoHeader({ event }: { event: Event }) {
  const { tournament } = event
  return (
    <Card flush>
      <CompetitionButton tournament={tournament}>
        <span className={styles.tournament}>{tournamentText(event)}</span>
        <CategoryLine category={tournament?.category} className={styles.category} />
      </CompetitionButton>
    </Card>
  )
}
