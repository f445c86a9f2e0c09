import { LRUCache } from 'lru-cache'

/** A match as some answer tells it. */
export interface ToldMatch {
  id: number
  standing: string
}

/** The matches in an answer of the data service, wherever they stand in it. */
export function matchesIn(value: unknown): ToldMatch[] {
  if (typeof value !== 'object' || value === null) return []
  if (!isMatch(value)) return Object.values(value).flatMap(matchesIn)
  const { id, status, homeScore, awayScore } = value
  return [{ id, standing: `${status?.type} ${homeScore?.current}-${awayScore?.current}` }]
}

interface Match {
  id: number
  status?: { type?: string }
  homeScore?: { current?: number }
  awayScore?: { current?: number }
}

const isMatch = (value: object): value is Match =>
  'id' in value && 'status' in value && 'homeTeam' in value

/** In milliseconds: so long the service may give the old score here and the new one there. */
const settlingTime = 10_000

/** Remembers when each match last changed, out of all answers. */
export function followMatches() {
  const known = new LRUCache<number, { standing: string; since: number }>({ max: 10_000 })
  let lastChange = Number.NEGATIVE_INFINITY

  return {
    learn(matches: ToldMatch[], askedAt: number): void {
      for (const { id, standing } of matches) {
        const before = known.get(id)
        if (!before) {
          known.set(id, { standing, since: Number.NEGATIVE_INFINITY })
        } else if (before.standing !== standing && askedAt > before.since + settlingTime) {
          known.set(id, { standing, since: askedAt })
          lastChange = Math.max(lastChange, askedAt)
        }
      }
    },

    hasChanged(ids: number[], since: number): boolean {
      return since < lastChange && ids.some((id) => (known.get(id)?.since ?? since) > since)
    },
  }
}
