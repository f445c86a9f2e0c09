import { createHash } from 'node:crypto'
import { LRUCache } from 'lru-cache'
import type { Encoded } from './encode'
import type { Answer, LiveAnswer } from './liveService'
import { followMatches } from './matchNews'

/** In milliseconds. The app asks for live matches every 12 seconds: this makes it hardly later. */
const freshTime = 3000
const freshTimeOfPictures = 3_600_000

/** In bytes, for all kept answers together. */
const largestMemory = 100_000_000

export interface SharedAnswer extends Answer {
  etag: string
  /** When it was asked for, in milliseconds since the server's start. */
  askedAt: number
  /** The ids of the matches that it tells of. */
  matches: number[]
  encoded: Encoded
}

type Ask = () => Promise<LiveAnswer>

/**
 * Asks once for all who want the same at the same time, and keeps a good answer while it is fresh.
 * Who saw a match change in one answer gets no other from before that.
 */
export function shareAnswers() {
  const news = followMatches()
  const underWay = new Map<string, Promise<SharedAnswer>>()
  const kept = new LRUCache<string, SharedAnswer>({
    maxSize: largestMemory,
    sizeCalculation: ({ body }, path) => 1000 + path.length + 2 * body.length,
  })

  async function askOnce(path: string, ask: Ask): Promise<SharedAnswer> {
    const askedAt = performance.now()
    const { matches, ...answer } = await ask()
    news.learn(matches, askedAt)
    const [, idInPath] = /\/event\/(\d+)/.exec(path) ?? []
    return {
      ...answer,
      etag: `W/"${createHash('sha1').update(answer.body).digest('base64url')}"`,
      askedAt,
      matches: [...matches.map(({ id }) => id), Number(idInPath)],
      encoded: {},
    }
  }

  async function askForAll(path: string, ask: Ask): Promise<SharedAnswer> {
    const answer = await askOnce(path, ask)
    // A match may have changed while this was on its way.
    const newest = isOutdated(answer) ? await askOnce(path, ask) : answer
    if (newest.status === 200) kept.set(path, newest)
    return newest
  }

  const isOutdated = ({ matches, askedAt }: SharedAnswer) => news.hasChanged(matches, askedAt)
  const isFresh = ({ type, askedAt }: SharedAnswer) =>
    performance.now() - askedAt < (type.startsWith('image/') ? freshTimeOfPictures : freshTime)

  return async (path: string, ask: Ask): Promise<SharedAnswer> => {
    const known = kept.get(path)
    if (known && isFresh(known) && !isOutdated(known)) return known
    const answer = underWay.get(path) ?? askForAll(path, ask).finally(() => underWay.delete(path))
    underWay.set(path, answer)
    return answer
  }
}
