import { completeEvent } from '../objects/event'
import { type Match, matchOf } from '../world/matches'
import { type Endpoints, found } from './endpoint'

/** The match, once its teams are drawn. */
function knownMatch(id: string, now: number): Match | null {
  const match = matchOf(Number(id))
  return match && match.drawnAt <= now ? match : null
}

/** Everything about one match. */
export const matchEndpoints: Endpoints = {
  '/event/{id}': ({ now }, id) =>
    found(knownMatch(id, now), (match) => ({ event: completeEvent(match, now) })),
}
