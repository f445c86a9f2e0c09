import { useQuery } from '@tanstack/react-query'
import { incidents } from '#/data/incidents'
import { lineups } from '#/data/lineups'
import { type Event, hasBegun } from '#/data/records/event'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { Guard } from '#/ui/Guard'
import { NoDataView } from '#/ui/NoDataView'
import { Coaches } from './Coaches'
import { MatchPitch } from './MatchPitch'
import { MissingPlayers } from './MissingPlayers'
import { Substitutes } from './Substitutes'
import { TeamHeader } from './TeamHeader'

/**
 * Who plays: both teams on one pitch, their coaches, their benches, and who is missing.
 * Once a match has begun the pitch lies there from the start, so that nothing moves when they come.
 */
export function MatchLineups({ event }: { event: Event }) {
  const { data, isFetched } = useQuery(lineups(event))
  const { data: happened } = useQuery({ ...incidents(event), enabled: hasBegun(event) })
  const isKnown = !!(data?.home || data?.away)
  const coaches = (
    <Guard>
      <Coaches home={event.homeTeam?.manager} away={event.awayTeam?.manager} />
    </Guard>
  )
  if (!isKnown && isFetched) {
    return (
      <>
        <NoDataView />
        {coaches}
      </>
    )
  }
  if (!isKnown && !hasBegun(event)) return <BallLoadingView />
  return (
    <>
      <Guard>
        <TeamHeader team={event.homeTeam} formation={data?.home?.formation} />
      </Guard>
      <Guard>
        <MatchPitch event={event} lineups={data} incidents={happened} />
      </Guard>
      <Guard>
        <TeamHeader team={event.awayTeam} formation={data?.away?.formation} />
      </Guard>
      {coaches}
      {data && (
        <>
          <Guard>
            <Substitutes lineups={data} incidents={happened} />
          </Guard>
          <Guard>
            <MissingPlayers lineups={data} />
          </Guard>
        </>
      )}
    </>
  )
}
