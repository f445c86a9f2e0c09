import type { ReactNode } from 'react'
import type { Incident } from '../../../../data/incidents'
import type { LineupPlayer, Lineups, TeamLineup } from '../../../../data/lineups'
import { formationRows } from '../../../../ui/pitch/formationRows'
import { EmptyPitch, Pitch, PitchHalf } from '../../../../ui/pitch/Pitch'
import { Starter } from './Starter'

interface MatchPitchProps {
  lineups: Lineups | undefined
  incidents: readonly Incident[] | undefined
  /** Shows while nobody stands on the pitch. */
  empty: ReactNode
}

const rowsOf = (team: TeamLineup | null | undefined) =>
  team
    ? formationRows(
        team.formation,
        team.players.filter(({ substitute }) => !substitute),
      )
    : []

/** Both teams as they begin: the home team plays down the pitch, the away team up. */
export function MatchPitch({ lineups, incidents, empty }: MatchPitchProps) {
  const { home, away } = lineups ?? {}
  const half = (rows: LineupPlayer[][]) => (
    <PitchHalf
      rows={rows}
      keyOf={({ player }) => player?.id}
      draw={(starter) => <Starter starter={starter} incidents={incidents} />}
    />
  )
  return (
    <Pitch>
      {home || away ? (
        <>
          {half(rowsOf(home))}
          {half(
            rowsOf(away)
              .map((row) => row.toReversed())
              .toReversed(),
          )}
        </>
      ) : (
        <EmptyPitch>{empty}</EmptyPitch>
      )}
    </Pitch>
  )
}
