import { matchPart } from './matchPart'
import { type Event, eventsOf } from './records/event'
import { path } from './request'

/** The last matches of one of the two teams of a match, the oldest first. */
export function teamLastEvents(event: Event, side: 'homeTeam' | 'awayTeam') {
  const id = event[side]?.id ?? 0
  const events = matchPart(event, path`/team/${id}/events/last/0`, eventsOf)
  return { ...events, enabled: !!id }
}
