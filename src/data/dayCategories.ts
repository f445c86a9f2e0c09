import { queryOptions } from '@tanstack/react-query'
import { format } from 'date-fns/format'
import { queryClient } from './queryClient'
import { integer, keyOf, listOf, mapOf, type RecordOf, record } from './record'
import { categoryFromJson } from './records/competition'
import { dataOf, path, request } from './request'

const dayCategoryFromJson = record(
  {
    category: categoryFromJson,
    totalEvents: integer,
    uniqueTournamentIds: listOf(integer),
  },
  { totalVideos: integer, totalEventPlayerStatistics: integer },
)

/** A country or region with matches on one day. */
export type DayCategory = RecordOf<typeof dayCategoryFromJson> & {
  /** How many of them run now; null when nobody knows. */
  readonly liveEvents: number | null
}

/** A day as the service writes it, "2026-12-31": also what two days are compared by. */
export const dayOf = (date: number | Date) => format(date, 'yyyy-MM-dd')

const fetchLiveCounts = (signal?: AbortSignal) =>
  request<Readonly<Record<string, number>>>(
    '/sport/football/live-categories',
    (body) => keyOf(body, 'liveCategories', mapOf(integer)),
    {},
    { signal },
  )

const fetchCategories = (day: string, signal?: AbortSignal) =>
  request(
    path`/sport/football/${day}/-18000/categories`,
    (body) => keyOf(body, 'categories', listOf(dayCategoryFromJson)),
    [],
    { signal },
  )

const byName = (a: DayCategory, b: DayCategory) => {
  const [first, second] = [a.category?.name ?? '-', b.category?.name ?? '-']
  return first < second ? -1 : Number(first > second)
}

async function fetchDayCategories(day: string, signal?: AbortSignal): Promise<DayCategory[]> {
  const [live, categories] = await Promise.all([
    day === dayOf(Date.now()) ? fetchLiveCounts(signal) : null,
    dataOf(fetchCategories(day, signal)),
  ])
  const counts = live?.data ?? {}
  return categories
    .map((each) => ({ ...each, liveEvents: counts[each.category?.id ?? '-'] ?? null }))
    .sort(byName)
}

/** The categories with matches on a day, by name. Without live counts it is still a good list. */
export const dayCategories = (day: string) =>
  queryOptions({
    queryKey: ['day', day, 'categories'],
    queryFn: ({ signal }) => fetchDayCategories(day, signal),
    staleTime: 60_000,
  })

/** Asks anew for the matches of a day. */
export const refreshDay = (day: string) => queryClient.invalidateQueries({ queryKey: ['day', day] })
