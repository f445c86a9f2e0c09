import { queryOptions } from '@tanstack/react-query'
import { isOn } from './day'
import { dayKey } from './dayCategories'
import { liveRefresh } from './liveEvents'
import { type Event, eventsOf } from './records/event'
import { dataOf, path, request } from './request'

const fetchCategoryEvents = (category: number, day: string, signal?: AbortSignal) =>
  request<readonly Event[]>(
    path`/category/${category}/scheduled-events/${day}`,
    // The service also sends the matches around a day.
    (body) => eventsOf(body).filter((event) => isOn(day, event)),
    [],
    { signal },
  )

/** The matches of a country or region on one day, as they stand now. */
export const categoryEvents = (category: number, day: string) =>
  queryOptions({
    queryKey: [...dayKey(day), 'category', category],
    queryFn: ({ signal }) => dataOf(fetchCategoryEvents(category, day, signal)),
    ...liveRefresh,
  })
