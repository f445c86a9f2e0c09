import { useQuery } from '@tanstack/react-query'
import { teamStandingsSeasons } from '#/data/teamSeasons'
import { Loaded } from '#/ui/Loaded'
import { type SeasonChoice, SeasonSelector } from '#/ui/SeasonSelector'
import { TournamentStandings } from '#/ui/standings/TournamentStandings'
import { StatisticsCard } from './StatisticsCard'

export interface SeasonTabProps {
  teamId: number
  choice: SeasonChoice | undefined
  onChoose: (choice: SeasonChoice) => void
}

/** The tables in which a team stands or stood. */
export const TeamStandings = ({ teamId, choice, onChoose }: SeasonTabProps) => (
  <Loaded query={useQuery(teamStandingsSeasons(teamId))}>
    {(competitions) => (
      <SeasonSelector competitions={competitions} choice={choice} onChoose={onChoose}>
        {(competitionId, season) => (
          <TournamentStandings
            key={competitionId}
            tournament={season?.tournament ?? null}
            seasonId={season?.id}
            highlighted={[teamId]}
          >
            {competitionId !== null && season && (
              <StatisticsCard
                teamId={teamId}
                competitionId={competitionId}
                year={season.year}
                seasonName={season.name}
              />
            )}
          </TournamentStandings>
        )}
      </SeasonSelector>
    )}
  </Loaded>
)
