import type { Event } from '#/data/records/event'
import { Card } from '#/ui/Card'
import { CategoryLine } from '#/ui/CategoryLine'
import { CompetitionLink } from '#/ui/CompetitionLink'
import { tournamentText } from '#/ui/match/matchTexts'
import styles from './MatchInfoHeader.module.css'

/** What a match is part of: competition, round and country. */
export function MatchInfoHeader({ event }: { event: Event }) {
  const { tournament } = event
  return (
    <Card flush>
      <CompetitionLink tournament={tournament}>
        <span className={styles.tournament}>{tournamentText(event)}</span>
        <CategoryLine category={tournament?.category} className={styles.category} />
      </CompetitionLink>
    </Card>
  )
}
