import { type ReactNode, useState } from 'react'
import type { Tournament } from '#/data/records/competition'
import type { StandingsKind } from '#/data/standings'
import { Card } from '../Card'
import { CompetitionLink } from '../CompetitionLink'
import { NoDataView } from '../NoDataView'
import { SeasonStandings } from './SeasonStandings'
import { StandingsKindSwitch } from './StandingsKindSwitch'
import styles from './TournamentStandings.module.css'

interface TournamentStandingsProps {
  tournament: Tournament | null
  seasonId: number | null | undefined
  /** The teams that the page is about. */
  highlighted: readonly (number | null | undefined)[]
  /** Stands under the table of all matches only. */
  children?: ReactNode
}

/** A season's table under the name of its league or group, for all matches or those at home or away. */
export function TournamentStandings(props: TournamentStandingsProps) {
  const { tournament, seasonId, highlighted, children } = props
  const [kind, setKind] = useState<StandingsKind>('total')
  return (
    <>
      {tournament?.uniqueTournament?.hasEventPlayerStatistics && (
        <StandingsKindSwitch kind={kind} onSelect={setKind} />
      )}
      <Card flush className={styles.card}>
        <CompetitionLink tournament={tournament}>
          <b>{tournament?.name ?? '-'}</b>
        </CompetitionLink>
        {tournament?.id != null && seasonId != null ? (
          <SeasonStandings
            tournamentId={tournament.id}
            seasonId={seasonId}
            kind={kind}
            highlighted={highlighted}
          />
        ) : (
          <NoDataView />
        )}
      </Card>
      {kind === 'total' && children}
    </>
  )
}
