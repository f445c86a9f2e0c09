import { useQuery } from '@tanstack/react-query'
import { type CompetitionSeason, seasonTopTeams } from '#/data/competitionSeason'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { TopLists } from '#/ui/TopList'
import { teamCategories } from './teamCategories'

/** The best teams of a season in all that is counted. */
export const TopTeamsTab = ({ season }: { season: CompetitionSeason }) => (
  <Loaded query={useQuery(seasonTopTeams(season))} error={() => <NoDataView />}>
    {(teams) => (
      <TopLists
        categories={teamCategories()}
        leadersOf={(category, write) =>
          teams[category]?.map(({ team, statistics }) => ({
            page: 'team',
            id: team.id,
            name: team.name,
            value: write(statistics, category),
            isRating: category === 'avgRating',
          }))
        }
      />
    )}
  </Loaded>
)
