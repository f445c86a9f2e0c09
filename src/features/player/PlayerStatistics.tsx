import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { playerSeasonMatches, playerSeasonStatistics, playerSeasons } from '#/data/playerSeasons'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { OptionalCard } from '#/ui/OptionalCard'
import { type SeasonChoice, SeasonSelector } from '#/ui/SeasonSelector'
import { LastGames } from './LastGames'
import { SeasonStatistics } from './SeasonStatistics'

/** What a player did in one season of a competition, the first in the list until one is chosen. */
export function PlayerStatistics({ id }: { id: number }) {
  const [choice, setChoice] = useState<SeasonChoice>()
  return (
    <Loaded query={useQuery(playerSeasons(id))}>
      {(competitions) => (
        <SeasonSelector competitions={competitions} choice={choice} onChoose={setChoice}>
          {(competitionId, season) => (
            <Season id={id} competitionId={competitionId} seasonId={season?.id} />
          )}
        </SeasonSelector>
      )}
    </Loaded>
  )
}

interface SeasonProps {
  id: number
  competitionId: number | null
  seasonId: number | null | undefined
}

function Season({ id, competitionId, seasonId }: SeasonProps) {
  if (competitionId === null || seasonId == null) return <NoDataView />
  const season = { competitionId, seasonId }
  return (
    <>
      <LastGames query={playerSeasonMatches(id, season)} />
      <OptionalCard query={playerSeasonStatistics(id, season)} height="39rem">
        {(statistics) => <SeasonStatistics statistics={statistics} />}
      </OptionalCard>
    </>
  )
}
