import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { incidents } from '#/data/incidents'
import { type Event, hasBegun } from '#/data/records/event'
import { Guard } from '#/ui/Guard'
import { LastMeetingsList } from '../headToHead/LastMeetingsList'
import { TeamDuelCard } from '../headToHead/TeamDuelCard'
import { IncidentsCard } from './IncidentsCard'
import { LastMeetingsByTeam } from './LastMeetingsByTeam'
import { MatchInfoHeader } from './MatchInfoHeader'
import { MatchInformation } from './MatchInformation'
import { PreMatchStandings } from './PreMatchStandings'

/** What follows the incidents waits no longer for them, in milliseconds. */
const patience = 3000

/** The first tab: what happened, or what speaks for whom before it has begun. */
export function MatchDetails({ event }: { event: Event }) {
  const isOn = hasBegun(event)
  const [sawKickOff] = useState(!isOn)
  // What follows the incidents comes with them: nobody knows before how much room they take.
  const { isFetched } = useQuery({ ...incidents(event), enabled: isOn })
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setLate, patience, true)
    return () => clearTimeout(timer)
  }, [])
  const hasRoom = isFetched || !isOn || sawKickOff || isLate
  return (
    <>
      <Guard>
        <MatchInfoHeader event={event} />
      </Guard>
      <Guard>{isOn && <IncidentsCard event={event} isYoung={sawKickOff} />}</Guard>
      {hasRoom && (
        <>
          <Guard>
            <MatchInformation event={event} />
          </Guard>
          {!isOn && <PreMatchStandings event={event} />}
          <TeamDuelCard event={event} />
          <LastMeetingsList event={event} limit={6} />
          <Guard>
            <LastMeetingsByTeam event={event} />
          </Guard>
        </>
      )}
    </>
  )
}
