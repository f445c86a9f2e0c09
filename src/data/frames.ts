import { queryOptions } from '@tanstack/react-query'
import { config } from '#/config'

/** A new tab can be opened only for a few seconds after a tap. */
const longestWait = 3000

/**
 * Whether a site lets its page stand inside the app. Only the headers of the page say so, and only
 * a server can read them. Without an answer it doesn't.
 */
export const allowsFrame = (url: string) =>
  queryOptions({
    queryKey: ['frames', url],
    queryFn: async () => {
      const { origin, protocol } = new URL(url)
      if (origin === location.origin) return true
      // A browser lets no unsafe page into a safe one.
      if (protocol === 'http:' && location.protocol === 'https:') return false
      const address = `${config.serviceAddress}/frames?address=${encodeURIComponent(url)}`
      const answer = await fetch(address, { signal: AbortSignal.timeout(longestWait) })
      return answer.ok && (await answer.json()) === true
    },
  })
