import type { Event } from '../../data/records/event'
import { localizeCategoryName } from '../../l10n/categoryName'
import { Card } from '../Card'
import { CategoryFlag } from '../CategoryFlag'
import { CompetitionButton } from '../CompetitionButton'
import styles from './MatchInfoHeader.module.css'
import { roundText } from './matchTexts'

/** What a match is part of: competition, round and country. */
export function MatchInfoHeader({ event }: { event: Event }) {
  const { tournament } = event
  const category = tournament?.category
  return (
    <Card className={styles.card}>
      <CompetitionButton tournament={tournament}>
        <span className={styles.tournament}>
          {tournament?.name ?? '-'} - {roundText(event)}
        </span>
        <span className={styles.category}>
          <CategoryFlag category={category} size={13} />
          {category?.name ? localizeCategoryName(category.name) : '-'}
        </span>
      </CompetitionButton>
    </Card>
  )
}
