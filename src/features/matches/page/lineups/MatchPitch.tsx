import type { Incident } from '#/data/incidents'
import { isSubstitute, type Lineups, type TeamLineup } from '#/data/lineups'
import type { Event } from '#/data/records/event'
import { translated } from '#/l10n/translated'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { formationRows } from '#/ui/pitch/formationRows'
import { EmptyPitch, Pitch, PitchHalf } from '#/ui/pitch/Pitch'
import { Starter } from './Starter'

interface MatchPitchProps {
  event: Event
  /** Missing while they are on their way. */
  lineups: Lineups | undefined
  incidents: readonly Incident[] | undefined
}

const rowsOf = ({ formation, players }: TeamLineup) =>
  formationRows(
    formation,
    players.filter((player, place) => !isSubstitute(player, place)),
  )

/** Both teams as they begin: the home team plays down the pitch, the away team up. */
export function MatchPitch({ event, lineups, incidents }: MatchPitchProps) {
  const half = (team: Event['homeTeam'], lineup: TeamLineup | null, playsUp: boolean) => (
    <PitchHalf
      name={translated(team?.name)}
      rows={lineup ? rowsOf(lineup) : []}
      playsUp={playsUp}
      keyOf={({ player }) => player?.id}
      draw={(starter) => <Starter starter={starter} incidents={incidents} />}
    />
  )
  return (
    <Pitch>
      {lineups ? (
        <>
          {half(event.homeTeam, lineups.home, false)}
          {half(event.awayTeam, lineups.away, true)}
        </>
      ) : (
        <EmptyPitch>
          <BallLoadingView />
        </EmptyPitch>
      )}
    </Pitch>
  )
}
