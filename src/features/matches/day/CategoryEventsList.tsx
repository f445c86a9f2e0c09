import { IconRefresh } from '@tabler/icons-react'
import { useQuery } from '@tanstack/react-query'
import { categoryEvents } from '../../../data/categoryEvents'
import type { DayCategory } from '../../../data/dayCategories'
import { fixed } from '../../../l10n/fixedTexts'
import { Loaded } from '../../../ui/Loaded'
import { heightOfMatches, TournamentGroups } from '../../../ui/match/TournamentGroup'
import styles from './CategoryEventsList.module.css'

interface CategoryEventsListProps {
  id: number
  day: string
  /** What the matches will roughly fill: they find their place free when they come. */
  expected: Pick<DayCategory, 'totalEvents' | 'uniqueTournamentIds'>
}

export function CategoryEventsList({ id, day, expected }: CategoryEventsListProps) {
  const query = useQuery(categoryEvents(id, day))
  const { totalEvents, uniqueTournamentIds } = expected
  return (
    <Loaded
      query={query}
      loading={
        <div
          className={styles.loading}
          style={{ height: heightOfMatches(totalEvents ?? 1, uniqueTournamentIds.length) }}
          role="status"
          aria-label="…"
        >
          <span className={styles.progress} />
        </div>
      }
      error={(retry) => (
        <button type="button" className={styles.alone} aria-label={fixed.tryAgain} onClick={retry}>
          <IconRefresh aria-hidden />
        </button>
      )}
    >
      {(events) =>
        // The service counts the matches of its own day; by the user's clock there may be none.
        events.length ? <TournamentGroups events={events} /> : <p className={styles.alone}>-</p>
      }
    </Loaded>
  )
}
