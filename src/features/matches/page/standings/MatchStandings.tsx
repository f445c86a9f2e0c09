import type { Event } from '../../../../data/records/event'

export function MatchStandings({ event }: { event: Event }) {
  return <p>{event.id}</p>
}
