import { useState } from 'react'
import type { Event } from '../../../../data/records/event'
import type { StandingsKind } from '../../../../data/standings'
import { Card } from '../../../../ui/Card'
import { CompetitionButton } from '../../../../ui/CompetitionButton'
import { NoDataView } from '../../../../ui/NoDataView'
import { SeasonStandings } from '../../../../ui/standings/SeasonStandings'
import { StandingsKindSwitch } from '../../../../ui/standings/StandingsKindSwitch'
import styles from './MatchStandings.module.css'

/** The table to which a match belongs, with its two teams marked. */
export function MatchStandings({ event }: { event: Event }) {
  const { tournament, season, homeTeam, awayTeam } = event
  const [kind, setKind] = useState<StandingsKind>('total')
  return (
    <>
      {tournament?.uniqueTournament?.hasEventPlayerStatistics && (
        <StandingsKindSwitch kind={kind} onSelect={setKind} />
      )}
      <Card className={styles.card}>
        <CompetitionButton tournament={tournament}>
          <b>{tournament?.name ?? '-'}</b>
        </CompetitionButton>
        {tournament?.id != null && season?.id != null ? (
          <SeasonStandings
            tournamentId={tournament.id}
            seasonId={season.id}
            kind={kind}
            highlighted={[homeTeam?.id, awayTeam?.id]}
          />
        ) : (
          <NoDataView />
        )}
      </Card>
    </>
  )
}
