import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { Event } from '#/data/records/event'
import { refreshTeam, teamDetails, teamMatchesPath } from '#/data/team'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { FollowStar } from '#/ui/FollowStar'
import { startText } from '#/ui/match/matchTexts'
import { PagedMatches } from '#/ui/match/PagedMatches'
import { NewsList } from '#/ui/news/NewsList'
import { CompetitionLogo, CountryFlag, TeamCrest } from '#/ui/Picture'
import { EntityHeader } from '#/ui/page/EntityHeader'
import { TabbedPage } from '#/ui/page/TabbedPage'
import type { SeasonChoice } from '#/ui/SeasonSelector'
import { TeamInfo } from './info/TeamInfo'
import { ManagerCard } from './ManagerCard'
import { TeamStandings } from './seasons/TeamStandings'
import { TeamTopPlayers } from './seasons/TeamTopPlayers'
import { TeamSquad } from './TeamSquad'

const monthOf = (event: Event) =>
  event.startTimestamp === null ? null : startText(event, 'MMMM  yyyy')

interface TeamPageProps {
  id: number
  /** Missing where the page was opened by its address. */
  name: string
  /** The team that the app is about has its page as the root of a tab. */
  isOwn?: boolean
}

export default function TeamPage({ id, name, isOwn = false }: TeamPageProps) {
  const { data: team } = useQuery(teamDetails(id))
  const [season, chooseSeason] = useState<SeasonChoice>()
  const knownName = name && name !== '-' ? name : team?.name
  const item = { type: 'team' as const, entity: { id, name: knownName ?? '-' } }
  const alpha2 = team?.category?.alpha2
  const competitionId = team?.tournament?.uniqueTournament?.id
  return (
    <TabbedPage
      isLoud
      page="team"
      id={id}
      name={knownName ?? '-'}
      onRefresh={() => refreshTeam(id)}
      header={
        <EntityHeader
          isRoot={isOwn}
          name={translated(knownName ?? '')}
          picture={(size) => <TeamCrest id={id} size={size} />}
          badge={alpha2 && <CountryFlag alpha2={alpha2} size={22} />}
          beside={competitionId != null && <CompetitionLogo id={competitionId} size={32} />}
          star={<FollowStar item={item} entry={knownName ? item : null} />}
        />
      }
      tabs={[
        {
          key: 'info',
          label: text('info'),
          content: <TeamInfo id={id} name={knownName} isOwn={isOwn} />,
        },
        {
          key: 'matches',
          label: text('matches'),
          content: <PagedMatches path={teamMatchesPath(id)} titleOf={monthOf} teamId={id} />,
        },
        {
          key: 'standings',
          label: text('standings'),
          content: <TeamStandings teamId={id} choice={season} onChoose={chooseSeason} />,
        },
        {
          key: 'players',
          label: text('players'),
          content: (
            <>
              <ManagerCard teamId={id} />
              <TeamSquad id={id} />
            </>
          ),
        },
        {
          key: 'news',
          label: text('news'),
          content: <NewsList about={knownName} named={teamDetails(id)} />,
        },
        {
          key: 'top players',
          label: text('top_players'),
          content: <TeamTopPlayers teamId={id} choice={season} onChoose={chooseSeason} />,
        },
      ]}
    />
  )
}
