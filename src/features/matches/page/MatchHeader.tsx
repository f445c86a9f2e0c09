import type { Event } from '../../../data/records/event'
import { PageHeader } from '../../../ui/PageHeader'

export function MatchHeader({ event }: { event: Event }) {
  return <PageHeader title={`${event.homeTeam?.shortName} - ${event.awayTeam?.shortName}`} />
}
