import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { competitionDetails, competitionSeasons, refreshCompetition } from '#/data/competition'
import { type CompetitionSeason, seasonMatchesPath } from '#/data/competitionSeason'
import { text } from '#/l10n/text'
import { keepInPage } from '#/navigation/navigation'
import { FollowStar } from '#/ui/FollowStar'
import { roundText } from '#/ui/match/matchTexts'
import { PagedMatches } from '#/ui/match/PagedMatches'
import { CompetitionLogo } from '#/ui/Picture'
import { EntityHeader } from '#/ui/page/EntityHeader'
import { TabbedPage } from '#/ui/page/TabbedPage'
import { CompetitionStandings } from './CompetitionStandings'
import { CompetitionDetails } from './details/CompetitionDetails'
import { InSeason } from './InSeason'
import { SeasonPicker } from './SeasonPicker'
import { TopPlayersTab } from './top/TopPlayersTab'
import { TopTeamsTab } from './top/TopTeamsTab'

interface CompetitionPageProps {
  id: number
  /** Empty or "-" where whoever opened the page didn't know it. */
  name: string
  /** The season that the user has chosen; until then it is the newest. */
  seasonId?: number
}

export default function CompetitionPage(props: CompetitionPageProps) {
  const { id } = props
  const { data: competition } = useQuery(competitionDetails(id))
  const seasons = useQuery(competitionSeasons(id))
  const name = competition?.name ?? props.name.replace(/^-$/, '')
  const newestId = seasons.data?.[0]?.id
  const seasonId = props.seasonId ?? newestId
  const noSeason = seasons.isPending ? undefined : null
  const season = seasonId === undefined ? noSeason : { competitionId: id, seasonId }
  const item = { type: 'uniqueTournament' as const, entity: { id, name } }
  const inSeason = (content: (season: CompetitionSeason) => ReactNode) => (
    <InSeason seasons={seasons} season={season}>
      {content}
    </InSeason>
  )
  return (
    <TabbedPage
      page="competition"
      id={id}
      name={name}
      onRefresh={() => refreshCompetition(id)}
      header={
        <EntityHeader
          name={name}
          picture={(size) => <CompetitionLogo id={id} size={size} />}
          star={<FollowStar item={item} entry={name ? item : null} />}
          picker={
            <SeasonPicker
              seasons={seasons.data}
              chosen={seasons.data?.find((each) => each.id === seasonId)}
              onChoose={({ id }) => keepInPage({ seasonId: id })}
            />
          }
        />
      }
      tabs={[
        {
          key: 'details',
          label: text('details'),
          content: (
            <CompetitionDetails
              id={id}
              name={name}
              season={season}
              isNewestSeason={seasonId === newestId}
            />
          ),
        },
        {
          key: 'matches',
          label: text('matches'),
          content: inSeason((season) => (
            <PagedMatches
              key={season.seasonId}
              path={seasonMatchesPath(season)}
              titleOf={roundText}
            />
          )),
        },
        {
          key: 'standings',
          label: text('standings'),
          content: inSeason((season) => <CompetitionStandings season={season} />),
        },
        {
          key: 'top players',
          label: text('top_players'),
          content: inSeason((season) => <TopPlayersTab season={season} />),
        },
        {
          key: 'top teams',
          label: text('top_teams'),
          content: inSeason((season) => <TopTeamsTab season={season} />),
        },
      ]}
    />
  )
}
