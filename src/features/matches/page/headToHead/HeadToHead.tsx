import type { Event } from '../../../../data/records/event'

export function HeadToHead({ event }: { event: Event }) {
  return <p>{event.id}</p>
}
