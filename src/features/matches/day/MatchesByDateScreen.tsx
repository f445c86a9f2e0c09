import { LiveEventsList } from '../LiveEventsList'

export function MatchesByDateScreen() {
  return <LiveEventsList />
}
