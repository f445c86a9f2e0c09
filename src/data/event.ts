import { type Query, queryOptions } from '@tanstack/react-query'
import { answerTo, refresh } from './answerTo'
import { tellLists } from './matchNews'
import { matchRefresh } from './matchPart'
import { keyOf } from './record'
import { type Event, eventFromJson, phaseOf } from './records/event'
import { periods, refreshEvery } from './refreshEvery'
import { path } from './request'

const minute = 60_000
const hour = 60 * minute

/**
 * How many milliseconds pass before there can be news of a match; null when there will be none.
 * Around the time of its kick-off it may begin at any moment, and it may begin hours late.
 */
export function quietTime(event: Event, now: number): number | null {
  const phase = phaseOf(event)
  if (phase !== 'coming') return phase === 'running' ? 0 : null
  // With an unknown kick-off it may begin at any time, like one that should have begun long ago.
  const untilStart = (event.startTimestamp ?? 0) * 1000 - now
  return untilStart < -hour ? minute : Math.max(0, untilStart - hour)
}

/** No timer waits for a month. */
export const longestWait = 24 * hour

/** The same for several matches: the first news counts. */
export const quietTimeOf = (events: readonly Event[]) =>
  Math.min(longestWait, ...events.flatMap((event) => quietTime(event, Date.now()) ?? []))

const { refetchInterval } = refreshEvery(periods.matches)

/** Matches are asked for again while one of them is live or may begin. */
export const matchesRefresh = {
  // biome-ignore lint/suspicious/noExplicitAny: it serves queries of all kinds
  refetchInterval: (query: Query<any, any, readonly Event[], any>) =>
    quietTimeOf(query.state.data ?? []) || refetchInterval(query),
}

/** One match, whole. It is asked for again while there may be news or the last answer failed. */
export const eventQuery = (id: number) =>
  queryOptions({
    ...answerTo(path`/event/${id}`, (body) => {
      const event = keyOf(body, 'event', eventFromJson)
      tellLists(event)
      return event
    }),
    staleTime: 0,
    refetchInterval: (query) => {
      const { data, status } = query.state
      const quiet = data ? quietTime(data, Date.now()) : null
      if (quiet === 0 || (data && status === 'error')) return matchRefresh.refetchInterval(query)
      return quiet !== null && Math.min(quiet, longestWait)
    },
  })

/** Asks anew for everything on the page of a match. */
export function refreshMatch({ id, customId, tournament, homeTeam, awayTeam }: Event) {
  return refresh(
    path`/event/${id}`,
    path`/event/${customId ?? id}`,
    path`/tv/event/${id}`,
    path`/tournament/${tournament?.id ?? ''}`,
    ...[homeTeam, awayTeam].map((team) => path`/team/${team?.id ?? ''}/events`),
  )
}
