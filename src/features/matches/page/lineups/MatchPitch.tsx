import type { Incident } from '../../../../data/incidents'
import type { LineupPlayer, Lineups, TeamLineup } from '../../../../data/lineups'
import type { Event } from '../../../../data/records/event'
import { BallLoadingView } from '../../../../ui/BallLoadingView'
import { formationRows } from '../../../../ui/pitch/formationRows'
import { EmptyPitch, Pitch, PitchHalf } from '../../../../ui/pitch/Pitch'
import { Starter } from './Starter'

interface MatchPitchProps {
  event: Event
  /** Missing while they are on their way. */
  lineups: Lineups | undefined
  incidents: readonly Incident[] | undefined
}

const rowsOf = (team: TeamLineup | null | undefined) =>
  team
    ? formationRows(
        team.formation,
        team.players.filter(({ substitute }) => !substitute),
      )
    : []

/** Both teams as they begin: the home team plays down the pitch, the away team up. */
export function MatchPitch({ event, lineups, incidents }: MatchPitchProps) {
  const half = (team: Event['homeTeam'], rows: LineupPlayer[][]) => (
    <PitchHalf
      name={team?.name}
      rows={rows}
      keyOf={({ player }) => player?.id}
      draw={(starter) => <Starter starter={starter} incidents={incidents} />}
    />
  )
  return (
    <Pitch>
      {lineups ? (
        <>
          {half(event.homeTeam, rowsOf(lineups.home))}
          {half(
            event.awayTeam,
            rowsOf(lineups.away)
              .map((row) => row.toReversed())
              .toReversed(),
          )}
        </>
      ) : (
        <EmptyPitch>
          <BallLoadingView />
        </EmptyPitch>
      )}
    </Pitch>
  )
}
