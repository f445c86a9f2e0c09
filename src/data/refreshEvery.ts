import type { Query } from '@tanstack/react-query'

/** How often things are asked for again while somebody looks at them, in milliseconds. */
export const periods = {
  /** Lists of all that is live. */
  live: 12_000,
  /** Everything on the page of a running match. */
  match: 15_000,
  /** Featured matches, and those of a team or a season while one of them runs. */
  matches: 30_000,
  /** What the app's operators set from afar. */
  remoteConfig: 30_000,
  /** The number on the Live tab, and those of the countries. */
  liveCount: 60_000,
  /** What changes a while after a final whistle. */
  results: 60_000,
  /** Who will play, in the hour before a match. */
  lineups: 60_000,
}

const askedAt = new WeakMap<object, number>()

/**
 * Asks again and again while somebody looks. The period runs from request to request: slow answers
 * don't stretch it, and no request leaves before the last one is answered. It is measured on a clock
 * that nobody can set.
 */
export const refreshEvery = (period: number) => ({
  // biome-ignore lint/suspicious/noExplicitAny: it serves queries of all kinds
  refetchInterval: (query: Query<any, any, any, any>) => {
    const now = performance.now()
    if (query.state.fetchStatus === 'fetching') askedAt.set(query, now)
    const passed = now - (askedAt.get(query) ?? now)
    return Math.max(1, period - passed)
  },
})

/** For tables and what a player has done: nothing tells when a result has come to them. */
export const resultsRefresh = { staleTime: 0, ...refreshEvery(periods.results) }
