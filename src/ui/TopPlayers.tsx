import type { TopPlayers as Players } from '#/data/records/statistics'
import { positionName } from '#/l10n/positionName'
import { TeamCrest } from './Picture'
import { type Categories, TopLists } from './TopList'

interface TopPlayersProps {
  players: Players
  categories: Categories
  /** Tells their teams apart. */
  withTeams?: boolean
}

/** The best players of a season, in each category that has any. */
export const TopPlayers = ({ players, categories, withTeams }: TopPlayersProps) => (
  <TopLists
    categories={categories}
    leadersOf={(category, write) =>
      players[category]?.map(({ player, team, statistics }) => ({
        page: 'player',
        id: player.id,
        name: player.name,
        children: (
          <>
            {withTeams && <TeamCrest id={team?.id} size={16} />}
            {positionName(player.position)}
          </>
        ),
        value: write(statistics, category),
        isRating: category === 'rating',
      }))
    }
  />
)
