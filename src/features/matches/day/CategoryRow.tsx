import { useQuery } from '@tanstack/react-query'
import { categoryEvents } from '#/data/categoryEvents'
import type { DayCategory } from '#/data/dayCategories'
import { FoldingCategory } from '#/ui/FoldingCategory'
import { CategoryEventsList } from './CategoryEventsList'
import styles from './CategoryRow.module.css'

/** A country or region with its number of matches; a tap unfolds the matches below it. */
export function CategoryRow({ day, ...dayCategory }: DayCategory & { day: string }) {
  const { category, totalEvents, liveEvents } = dayCategory
  return (
    <FoldingCategory
      category={category}
      note={(openId) => (
        <span className={styles.count}>
          {!!liveEvents && <span className={styles.live}>{liveEvents}</span>}
          {!!liveEvents && ' / '}
          {openId === null ? (
            (totalEvents ?? '-')
          ) : (
            <ShownMatches id={openId} day={day} expected={totalEvents} />
          )}
        </span>
      )}
    >
      {(id) => <CategoryEventsList id={id} day={day} expected={dayCategory} />}
    </FoldingCategory>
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
