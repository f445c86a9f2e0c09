import type { Event } from '#/data/records/event'
import { TournamentStandings } from '#/ui/standings/TournamentStandings'

/** The table to which a match belongs, with its two teams marked. */
export const MatchStandings = ({ event }: { event: Event }) => (
  <TournamentStandings
    tournament={event.tournament}
    seasonId={event.season?.id}
    highlighted={[event.homeTeam?.id, event.awayTeam?.id]}
  />
)
