import { queryOptions } from '@tanstack/react-query'
import { dayOf, isOn, offsetOn, usualOffset } from './day'
import { liveEvents } from './liveEvents'
import { queryClient } from './queryClient'
import { integer, keyOf, listOf, mapOf, type RecordOf, record } from './record'
import { categoryFromJson } from './records/competition'
import type { Event } from './records/event'
import { periods, refreshEvery } from './refreshEvery'
import { dataOf, path, request } from './request'

const { refetchInterval } = refreshEvery(periods.liveCount)

const dayCategoryFromJson = record(
  {
    category: categoryFromJson,
    totalEvents: integer,
    /** Only their number counts: an odd one takes no country away. */
    uniqueTournamentIds: listOf((id) => id),
  },
  { totalVideos: integer, totalEventPlayerStatistics: integer },
)

/** A country or region with matches on one day. */
export type DayCategory = RecordOf<typeof dayCategoryFromJson> & {
  /** How many of them run now; null when nobody knows. */
  readonly liveEvents: number | null
}

/** In milliseconds, with a late start, extra time and penalties. */
const longestMatch = 4 * 60 * 60_000

/** The days whose matches may run now: after midnight there are two. */
const liveDays = () => new Set([dayOf(Date.now()), dayOf(Date.now() - longestMatch)])

type Counts = Readonly<Record<string, number>>

/** How many matches of a day run now, by the id of their category; none where nobody knows. */
async function fetchLiveCounts(day: string, signal?: AbortSignal): Promise<Counts> {
  const days = liveDays()
  if (!days.has(day)) return {}
  if (days.size > 1) {
    // The service counts the matches of both days together.
    const events = await queryClient.fetchQuery(liveEvents).catch(() => [])
    return countByCategory(events.filter((event) => isOn(day, event)))
  }
  const counts = await request<Counts>(
    '/sport/football/live-categories',
    (body) => keyOf(body, 'liveCategories', mapOf(integer)),
    {},
    { signal },
  )
  return counts.data
}

function countByCategory(events: readonly Event[]): Counts {
  const counts: Record<string, number> = {}
  for (const { tournament } of events) {
    const id = tournament?.category?.id ?? '-'
    counts[id] = (counts[id] ?? 0) + 1
  }
  return counts
}

const categoriesPath = (day: string, offset: number) =>
  path`/sport/football/${day}/${offset}/categories`

const fetchCategories = (day: string, signal?: AbortSignal) =>
  request(
    categoriesPath(day, offsetOn(day)),
    (body) => keyOf(body, 'categories', listOf(dayCategoryFromJson)),
    [],
    { signal, otherwise: categoriesPath(day, usualOffset) },
  )

async function fetchDayCategories(day: string, signal?: AbortSignal): Promise<DayCategory[]> {
  const [counts, categories] = await Promise.all([
    fetchLiveCounts(day, signal),
    dataOf(fetchCategories(day, signal)),
  ])
  return categories.map((each) => ({
    ...each,
    liveEvents: counts[each.category?.id ?? '-'] ?? null,
  }))
}

/** Below this is all that belongs to a day, as it is where the phone is now. */
export const dayKey = (day: string) => ['day', day, offsetOn(day)]

/** The categories with matches on a day. Without live counts it is still a good list. */
export const dayCategories = (day: string) =>
  queryOptions({
    queryKey: [...dayKey(day), 'categories'],
    queryFn: ({ signal }) => fetchDayCategories(day, signal),
    staleTime: 60_000,
    // A coming day may begin while somebody looks at it.
    refetchInterval: (query) => day >= dayOf(Date.now() - longestMatch) && refetchInterval(query),
  })

/** Asks anew for the matches of a day. */
export const refreshDay = (day: string) => queryClient.invalidateQueries({ queryKey: dayKey(day) })
