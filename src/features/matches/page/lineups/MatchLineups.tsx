import { useQuery } from '@tanstack/react-query'
import { incidents } from '../../../../data/incidents'
import { type Lineups, lineups } from '../../../../data/lineups'
import type { Event } from '../../../../data/records/event'
import { Guard } from '../../../../ui/Guard'
import { Loaded } from '../../../../ui/Loaded'
import { Coaches } from './Coaches'
import { MissingPlayers } from './MissingPlayers'
import { NoLineups } from './NoLineups'
import { Pitch } from './Pitch'
import { Substitutes } from './Substitutes'
import { TeamHeader } from './TeamHeader'

/** Who plays: both teams on one pitch, their coaches, their benches, and who is missing. */
export function MatchLineups({ event }: { event: Event }) {
  const query = useQuery(lineups(event))
  const none = <NoLineups />
  return (
    // Once it is known that there are none, asking again must not show as loading.
    <Loaded query={query} error={none} loading={query.errorUpdateCount ? none : undefined}>
      {(data) => (data.home || data.away ? <Teams event={event} lineups={data} /> : none)}
    </Loaded>
  )
}

function Teams({ event, lineups }: { event: Event; lineups: Lineups }) {
  const hasBegun = event.status?.type !== 'notstarted'
  const { data: happened = [] } = useQuery({ ...incidents(event), enabled: hasBegun })
  return (
    <>
      <Guard>
        <TeamHeader team={event.homeTeam} formation={lineups.home?.formation} />
      </Guard>
      <Guard>
        <Pitch lineups={lineups} incidents={happened} />
      </Guard>
      <Guard>
        <TeamHeader team={event.awayTeam} formation={lineups.away?.formation} />
      </Guard>
      <Guard>
        <Coaches home={event.homeTeam?.manager} away={event.awayTeam?.manager} />
      </Guard>
      <Guard>
        <Substitutes lineups={lineups} incidents={happened} />
      </Guard>
      <Guard>
        <MissingPlayers lineups={lineups} />
      </Guard>
    </>
  )
}
