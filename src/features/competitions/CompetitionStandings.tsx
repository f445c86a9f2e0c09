import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { CompetitionSeason } from '#/data/competitionSeason'
import { groupStandings, groupTeamEvents, type StandingsKind } from '#/data/standings'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { CompetitionLogo } from '#/ui/Picture'
import { RoundLogo } from '#/ui/RoundLogo'
import { StandingsKindSwitch } from '#/ui/standings/StandingsKindSwitch'
import { StandingsTable } from '#/ui/standings/StandingsTable'
import styles from './CompetitionStandings.module.css'

interface CompetitionStandingsProps {
  season: CompetitionSeason
}

/** How the teams stand in a season, all in all or only at home or away. */
export function CompetitionStandings({ season }: CompetitionStandingsProps) {
  const [kind, setKind] = useState<StandingsKind>('total')
  return (
    <>
      <StandingsKindSwitch kind={kind} onSelect={setKind} />
      <Tables key={season.seasonId} season={season} kind={kind} />
    </>
  )
}

interface TablesProps extends CompetitionStandingsProps {
  kind: StandingsKind
}

/** The table of a league, or those of a cup's groups. */
function Tables({ season, kind }: TablesProps) {
  const standings = useQuery({
    ...groupStandings(season, kind),
    placeholderData: keepPreviousData,
  })
  const { data: teamEvents, isPending } = useQuery(groupTeamEvents(season))
  const eventsOf = (tournamentId: number | null | undefined) => {
    if (teamEvents) return teamEvents[`${tournamentId}`] ?? {}
    return isPending ? undefined : null
  }
  return (
    <Loaded query={standings}>
      {(groups) =>
        groups.length ? (
          <>
            {standings.isPlaceholderData && (
              <div className={styles.waiting}>
                <BallLoadingView />
              </div>
            )}
            <div className={styles.tables} inert={standings.isPlaceholderData}>
              {groups.map(({ name, tournament, rows }, index) => (
                <Guard key={tournament?.id ?? `at ${index}`}>
                  <Card flush>
                    <h2 className={styles.name}>
                      <RoundLogo size={32}>
                        <CompetitionLogo id={season.competitionId} size={22} />
                      </RoundLogo>
                      {name ?? '-'}
                    </h2>
                    <StandingsTable rows={rows} teamEvents={eventsOf(tournament?.id)} />
                  </Card>
                </Guard>
              ))}
            </div>
          </>
        ) : (
          <NoDataView />
        )
      }
    </Loaded>
  )
}
