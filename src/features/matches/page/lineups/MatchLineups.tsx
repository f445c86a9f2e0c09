import type { Event } from '../../../../data/records/event'

export function MatchLineups({ event }: { event: Event }) {
  return <p>{event.id}</p>
}
