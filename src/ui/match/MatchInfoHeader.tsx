import type { Event } from '../../data/records/event'
import { localizeCategoryName } from '../../l10n/categoryName'
import { Card } from '../Card'
import { CategoryFlag } from '../CategoryFlag'
import styles from './MatchInfoHeader.module.css'
import { roundText } from './matchTexts'

/** What a match is part of: competition, round and country. */
export function MatchInfoHeader({ event }: { event: Event }) {
  const { tournament } = event
  const category = tournament?.category
  return (
    <Card className={styles.header}>
      <p className={styles.tournament}>
        {tournament?.name ?? '-'} - {roundText(event)}
      </p>
      <p className={styles.category}>
        <CategoryFlag category={category} size={16} />
        {category?.name ? localizeCategoryName(category.name) : '-'}
      </p>
    </Card>
  )
}
