import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import {
  type CompetitionSeason,
  groupStandings,
  groupTeamEvents,
} from '../../data/competitionSeason'
import type { StandingsKind } from '../../data/standings'
import { Card } from '../../ui/Card'
import { Guard } from '../../ui/Guard'
import { Loaded } from '../../ui/Loaded'
import { NoDataView } from '../../ui/NoDataView'
import { CompetitionLogo } from '../../ui/Picture'
import { RoundLogo } from '../../ui/RoundLogo'
import { StandingsKindSwitch } from '../../ui/standings/StandingsKindSwitch'
import { StandingsTable } from '../../ui/standings/StandingsTable'
import styles from './CompetitionStandings.module.css'

interface CompetitionStandingsProps {
  season: CompetitionSeason
}

/** The table of a league, or those of a cup's groups. */
export function CompetitionStandings({ season }: CompetitionStandingsProps) {
  const [kind, setKind] = useState<StandingsKind>('total')
  const { data: teamEvents, isPending } = useQuery(groupTeamEvents(season))
  return (
    <>
      <StandingsKindSwitch kind={kind} onSelect={setKind} />
      <Loaded query={useQuery(groupStandings(season, kind))}>
        {(groups) =>
          groups.length ? (
            groups.map(({ name, tournament, rows }, index) => (
              <Guard key={tournament?.id ?? `at ${index}`}>
                <Card className={styles.group}>
                  <h2 className={styles.name}>
                    <RoundLogo size={32}>
                      <CompetitionLogo id={tournament?.uniqueTournament?.id} size={22} />
                    </RoundLogo>
                    {name ?? '-'}
                  </h2>
                  <StandingsTable
                    rows={rows}
                    teamEvents={
                      teamEvents
                        ? (teamEvents[`${tournament?.id}`] ?? {})
                        : isPending
                          ? undefined
                          : null
                    }
                  />
                </Card>
              </Guard>
            ))
          ) : (
            <NoDataView />
          )
        }
      </Loaded>
    </>
  )
}
