import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { competitionSeasons, refreshCompetition, seasonMatchesPath } from '../../data/competition'
import { text } from '../../l10n/text'
import { FollowStar } from '../../ui/FollowStar'
import { roundText } from '../../ui/match/matchTexts'
import { PagedMatches } from '../../ui/match/PagedMatches'
import { CompetitionLogo } from '../../ui/Picture'
import { EntityHeader } from '../../ui/page/EntityHeader'
import { SeasonPicker } from '../../ui/page/SeasonPicker'
import { TabbedPage } from '../../ui/page/TabbedPage'

export default function CompetitionPage({ id, name }: { id: number; name: string }) {
  const { data: seasons } = useQuery(competitionSeasons(id))
  const [chosenId, choose] = useState<number | null>(null)
  const season = seasons?.find((each) => each.id === chosenId) ?? seasons?.[0]
  const item = { type: 'uniqueTournament' as const, entity: { id, name } }
  return (
    <TabbedPage
      name={name}
      onRefresh={() => refreshCompetition(id)}
      header={
        <EntityHeader
          name={name}
          picture={(size) => <CompetitionLogo id={id} size={size} />}
          star={<FollowStar item={item} entry={item} />}
          picker={<SeasonPicker seasons={seasons} chosen={season} onChoose={(s) => choose(s.id)} />}
        />
      }
      tabs={[
        {
          key: 'matches',
          label: text('matches'),
          content: season?.id != null && (
            <PagedMatches path={seasonMatchesPath(id, season.id)} titleOf={roundText} />
          ),
        },
      ]}
    />
  )
}
