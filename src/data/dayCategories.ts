import { queryOptions } from '@tanstack/react-query'
import { dayOf, offsetOn, usualOffset } from './day'
import { queryClient } from './queryClient'
import { integer, keyOf, listOf, mapOf, type RecordOf, record } from './record'
import { categoryFromJson } from './records/competition'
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

const fetchLiveCounts = (signal?: AbortSignal) =>
  request<Readonly<Record<string, number>>>(
    '/sport/football/live-categories',
    (body) => keyOf(body, 'liveCategories', mapOf(integer)),
    {},
    { signal },
  )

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
  const [live, categories] = await Promise.all([
    day === dayOf(Date.now()) ? fetchLiveCounts(signal) : null,
    dataOf(fetchCategories(day, signal)),
  ])
  const counts = live?.data ?? {}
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
    refetchInterval: (query) => day === dayOf(Date.now()) && refetchInterval(query),
  })

/** Asks anew for the matches of a day. */
export const refreshDay = (day: string) => queryClient.invalidateQueries({ queryKey: dayKey(day) })
