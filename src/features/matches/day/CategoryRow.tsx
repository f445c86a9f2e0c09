import { IconChevronRight } from '@tabler/icons-react'
import { useId, useState } from 'react'
import type { DayCategory } from '../../../data/dayCategories'
import { CategoryFlag } from '../../../ui/CategoryFlag'
import { categoryName } from '../../../ui/CategoryLine'
import { CategoryEventsList } from './CategoryEventsList'
import styles from './CategoryRow.module.css'

/** A country or region with its number of matches; a tap unfolds the matches below it. */
export function CategoryRow({ day, ...dayCategory }: DayCategory & { day: string }) {
  const { category, totalEvents, liveEvents } = dayCategory
  const [isOpen, setOpen] = useState(false)
  const body = useId()
  return (
    <div className={isOpen ? undefined : styles.folded}>
      <button
        type="button"
        className={styles.row}
        aria-expanded={isOpen}
        aria-controls={body}
        disabled={category?.id == null}
        onClick={() => setOpen(!isOpen)}
      >
        <CategoryFlag category={category} size={26} />
        <span className={styles.name}>{categoryName(category)}</span>
        <span className={styles.count}>
          {!!liveEvents && <span className={styles.live}>{liveEvents}</span>}
          {!!liveEvents && ' / '}
          {totalEvents ?? '-'}
        </span>
        <IconChevronRight className={styles.arrow} size={18} aria-hidden />
      </button>
      <div id={body}>
        {isOpen && category?.id != null && (
          <CategoryEventsList id={category.id} day={day} expected={dayCategory} />
        )}
      </div>
    </div>
  )
}
