import { useQuery } from '@tanstack/react-query'
import { playerDetails, refreshPlayer } from '#/data/player'
import type { Player } from '#/data/records/player'
import { text } from '#/l10n/text'
import type { SavedEntry } from '#/storage/savedList'
import { FollowStar } from '#/ui/FollowStar'
import { NewsList } from '#/ui/news/NewsList'
import { PlayerPhoto } from '#/ui/Picture'
import { EntityHeader } from '#/ui/page/EntityHeader'
import { TabbedPage } from '#/ui/page/TabbedPage'
import { PlayerInfo } from './PlayerInfo'
import { PlayerMatches } from './PlayerMatches'
import { PlayerStatistics } from './PlayerStatistics'

interface PlayerPageProps {
  id: number
  name: string
  /** The number on his shirt, where the page was opened by somebody who knew it. */
  shirt?: string | undefined
}

export default function PlayerPage({ id, name: givenName, shirt }: PlayerPageProps) {
  const { data: player } = useQuery(playerDetails(id))
  // Whoever opened the page may know a short name only.
  const name = player?.name ?? givenName
  return (
    <TabbedPage
      isLoud
      page="player"
      id={id}
      name={name}
      onRefresh={() => refreshPlayer(id)}
      header={
        <EntityHeader
          name={name}
          picture={(size) => <PlayerPhoto id={id} size={size} />}
          star={
            <FollowStar
              item={{ type: 'player', entity: { id } }}
              entry={player ? savedEntry(id, name, player) : null}
            />
          }
        />
      }
      tabs={[
        {
          key: 'info',
          label: text('info'),
          content: <PlayerInfo id={id} shirt={shirt} />,
        },
        { key: 'matches', label: text('matches'), content: <PlayerMatches id={id} /> },
        { key: 'statistics', label: text('statistics'), content: <PlayerStatistics id={id} /> },
        {
          key: 'news',
          label: text('news'),
          content: <NewsList about={player?.name} named={playerDetails(id)} />,
        },
      ]}
    />
  )
}

const savedEntry = (id: number, name: string, player: Player): SavedEntry => ({
  type: 'player',
  entity: {
    id,
    name: player.shortName ?? name,
    number: player.shirtNumber,
    teamID: player.team?.id ?? null,
    alpha2: player.country?.alpha2 ?? 'com',
    value: player.proposedMarketValue,
  },
})
