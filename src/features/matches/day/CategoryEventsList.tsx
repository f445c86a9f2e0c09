import { useQuery } from '@tanstack/react-query'
import { categoryEvents } from '#/data/categoryEvents'
import type { DayCategory } from '#/data/dayCategories'
import { LoadedBelow, NothingBelow } from '#/ui/LoadedBelow'
import { heightOfMatches, TournamentGroups } from '#/ui/match/TournamentGroup'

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
    <LoadedBelow
      query={query}
      height={heightOfMatches(totalEvents ?? 1, uniqueTournamentIds.length)}
    >
      {(events) =>
        // The service counts the matches of its own day; by the user's clock there may be none.
        events.length ? <TournamentGroups events={events} /> : <NothingBelow />
      }
    </LoadedBelow>
  )
}
