import { IconInfoCircle } from '@tabler/icons-react'
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { type StandingsKind, seasonStandings, seasonTeamEvents } from '#/data/standings'
import { text } from '#/l10n/text'
import { Loaded } from '../Loaded'
import styles from './SeasonStandings.module.css'
import { StandingsTable } from './StandingsTable'

interface SeasonStandingsProps {
  tournamentId: number
  seasonId: number
  kind: StandingsKind
  /** The teams that the page is about. */
  highlighted: readonly (number | null | undefined)[]
}

/** The table of a tournament's season, with how to read it. */
export function SeasonStandings(props: SeasonStandingsProps) {
  const { tournamentId, seasonId, kind, highlighted } = props
  const standings = useQuery({
    ...seasonStandings(tournamentId, seasonId, kind),
    placeholderData: keepPreviousData,
  })
  const { data: teamEvents, isFetched } = useQuery(seasonTeamEvents(tournamentId, seasonId))
  return (
    <Loaded query={standings}>
      {(rows) => (
        <div className={standings.isPlaceholderData ? styles.former : undefined}>
          <StandingsTable
            rows={rows}
            teamEvents={teamEvents ?? (isFetched ? null : undefined)}
            highlighted={highlighted}
          />
          <p className={styles.note}>
            <IconInfoCircle size={25} aria-hidden />
            {text('Press on Colored number for description  or Long Press')}
          </p>
        </div>
      )}
    </Loaded>
  )
}
