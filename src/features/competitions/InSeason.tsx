import type { UseQueryResult } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import type { CompetitionSeason } from '#/data/competitionSeason'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'

interface InSeasonProps {
  seasons: UseQueryResult<readonly unknown[]>
  /** One of the seasons, once there are any. */
  season: CompetitionSeason | null | undefined
  children: (season: CompetitionSeason) => ReactNode
}

/** A tab that can show nothing without a season. */
export const InSeason = ({ seasons, season, children }: InSeasonProps) =>
  season ? children(season) : <Loaded query={seasons}>{() => <NoDataView />}</Loaded>
