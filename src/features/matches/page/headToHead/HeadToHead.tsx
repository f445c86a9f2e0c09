import type { Event } from '#/data/records/event'
import { LastMeetingsList } from './LastMeetingsList'
import { ManagerDuelCard } from './ManagerDuelCard'
import { TeamDuelCard } from './TeamDuelCard'
import { TeamStreaks } from './TeamStreaks'

export const HeadToHead = ({ event }: { event: Event }) => (
  <>
    <TeamDuelCard event={event} />
    <ManagerDuelCard event={event} />
    <TeamStreaks event={event} />
    <LastMeetingsList event={event} limit={8} expandable />
  </>
)
