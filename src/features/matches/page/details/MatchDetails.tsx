import type { Event } from '../../../../data/records/event'

export function MatchDetails({ event }: { event: Event }) {
  return <p>{event.id}</p>
}
