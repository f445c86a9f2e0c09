import { useQuery } from '@tanstack/react-query'
import { type CompetitionSeason, seasonTopPlayers } from '#/data/competitionSeason'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { TopPlayers } from '#/ui/TopPlayers'
import { playerCategories } from './playerCategories'

/** The best players of a season in all that is counted. */
export const TopPlayersTab = ({ season }: { season: CompetitionSeason }) => (
  <Loaded query={useQuery(seasonTopPlayers(season))} error={() => <NoDataView />}>
    {(players) => <TopPlayers players={players} categories={playerCategories()} withTeams />}
  </Loaded>
)
