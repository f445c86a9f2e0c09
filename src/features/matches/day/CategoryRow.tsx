import { IconChevronRight } from '@tabler/icons-react'
import { useQuery } from '@tanstack/react-query'
import { useId, useState } from 'react'
import { categoryEvents } from '../../../data/categoryEvents'
import type { DayCategory } from '../../../data/dayCategories'
import { CategoryFlag } from '../../../ui/CategoryFlag'
import { categoryName } from '../../../ui/CategoryLine'
import { CategoryEventsList } from './CategoryEventsList'
import styles from './CategoryRow.module.css'

/** A country or region with its number of matches; a tap unfolds the matches below it. */
export function CategoryRow({ day, ...dayCategory }: DayCategory & { day: string }) {
  const { category, totalEvents, liveEvents } = dayCategory
  const id = category?.id ?? null
  const [isOpen, setOpen] = useState(false)
  const body = useId()
  return (
    <div className={isOpen ? undefined : styles.folded}>
      <button
        type="button"
        className={styles.row}
        aria-expanded={isOpen}
        aria-controls={body}
        disabled={id === null}
        onClick={() => setOpen(!isOpen)}
      >
        <CategoryFlag category={category} size={26} />
        <span className={styles.name}>{categoryName(category)}</span>
        <span className={styles.count}>
          {!!liveEvents && <span className={styles.live}>{liveEvents}</span>}
          {!!liveEvents && ' / '}
          {isOpen && id !== null ? (
            <ShownMatches id={id} day={day} expected={totalEvents} />
          ) : (
            (totalEvents ?? '-')
          )}
        </span>
        <IconChevronRight className={styles.arrow} size={18} aria-hidden />
      </button>
      <div id={body}>
        {isOpen && id !== null && <CategoryEventsList id={id} day={day} expected={dayCategory} />}
      </div>
    </div>
  )
}

interface ShownMatchesProps {
  id: number
  day: string
  expected: number | null
}

/** The number of the matches below, once they are there. */
function ShownMatches({ id, day, expected }: ShownMatchesProps) {
  const { data } = useQuery(categoryEvents(id, day))
  return data?.length ?? expected ?? '-'
}
