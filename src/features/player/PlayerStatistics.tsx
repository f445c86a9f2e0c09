import { useQuery } from '@tanstack/react-query'
import {
  playerSeasonMatches,
  playerSeasonStatistics,
  playerSeasons,
} from '../../data/playerSeasons'
import type { UniqueTournamentSeasons } from '../../data/records/season'
import { Loaded } from '../../ui/Loaded'
import { NoDataView } from '../../ui/NoDataView'
import { OptionalCard } from '../../ui/OptionalCard'
import { LastGames } from './LastGames'
import { SeasonStatistics } from './SeasonStatistics'

/** What a player did in one season of a competition, the latest one until another is chosen. */
export const PlayerStatistics = ({ id }: { id: number }) => (
  <Loaded query={useQuery(playerSeasons(id))}>
    {(competitions) => <ChosenSeason id={id} competitions={competitions} />}
  </Loaded>
)

function ChosenSeason({
  id,
  competitions,
}: {
  id: number
  competitions: readonly UniqueTournamentSeasons[]
}) {
  const competition = competitions[0]
  const season = competition?.seasons[0]
  if (competition?.uniqueTournament?.id == null || season?.id == null) return <NoDataView />
  const chosen = { competitionId: competition.uniqueTournament.id, seasonId: season.id }
  return (
    <>
      <LastGames query={playerSeasonMatches(id, chosen)} />
      <OptionalCard query={playerSeasonStatistics(id, chosen)}>
        {(statistics) => <SeasonStatistics statistics={statistics} />}
      </OptionalCard>
    </>
  )
}
