import { useState } from 'react'
import type { Event } from '../../../../data/records/event'
import type { StandingsKind } from '../../../../data/standings'
import { openPage } from '../../../../navigation/navigation'
import { Card } from '../../../../ui/Card'
import { CompetitionLogo } from '../../../../ui/Picture'
import { KindSwitch } from '../../../../ui/standings/KindSwitch'
import { SeasonStandings } from '../../../../ui/standings/SeasonStandings'
import styles from './MatchStandings.module.css'

/** The table to which a match belongs, with its two teams marked. */
export function MatchStandings({ event }: { event: Event }) {
  const { tournament, season, homeTeam, awayTeam } = event
  const [kind, setKind] = useState<StandingsKind>('total')
  return (
    <>
      {tournament?.uniqueTournament?.hasEventPlayerStatistics && (
        <KindSwitch kind={kind} onSelect={setKind} />
      )}
      <Card className={styles.card}>
        <CompetitionHeader tournament={tournament} />
        {tournament?.id != null && season?.id != null && (
          <SeasonStandings
            tournamentId={tournament.id}
            seasonId={season.id}
            kind={kind}
            highlighted={[homeTeam?.id, awayTeam?.id]}
          />
        )}
      </Card>
    </>
  )
}

function CompetitionHeader({ tournament }: Pick<Event, 'tournament'>) {
  const id = tournament?.uniqueTournament?.id
  const name = tournament?.uniqueTournament?.name ?? '-'
  return (
    <button
      type="button"
      className={styles.competition}
      disabled={id == null}
      onClick={() => id != null && openPage({ page: 'competition', id, name })}
    >
      <span className={styles.logo}>
        <CompetitionLogo id={id} size={24} />
      </span>
      {tournament?.name ?? '-'}
    </button>
  )
}
