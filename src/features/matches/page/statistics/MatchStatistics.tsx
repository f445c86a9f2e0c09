import type { Event } from '../../../../data/records/event'

export function MatchStatistics({ event }: { event: Event }) {
  return <p>{event.id}</p>
}
