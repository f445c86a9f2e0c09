import type { Query } from '@tanstack/react-query'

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
