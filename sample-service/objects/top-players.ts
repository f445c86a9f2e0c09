import type { PlayerSeason, PlayerStatistics } from '../world/player-statistics'
import { shortPlayer } from './player'

const categories = [
  'rating',
  'goals',
  'assists',
  'penaltyGoals',
  'totalShots',
  'bigChancesMissed',
  'bigChancesCreated',
  'penaltyWon',
  'possessionLost',
  'yellowCards',
  'redCards',
] satisfies (keyof PlayerStatistics)[]

/** The best of a team in each category that three of its players have something to show for. */
export function topPlayersObject(players: PlayerSeason[]) {
  const lists = categories.flatMap((category) => {
    const best = players
      .filter(({ statistics }) => statistics[category] > 0)
      .sort((a, b) => b.statistics[category] - a.statistics[category])
      .map(({ player, team, statistics }) => ({
        player: shortPlayer(player),
        team: { id: team.id },
        statistics: {
          [category]: statistics[category],
          appearances: statistics.appearances,
          rating: statistics.rating,
          penaltiesTaken: statistics.penaltiesTaken,
        },
      }))
    return best.length < 3 ? [] : [[category, best]]
  })
  return Object.fromEntries(lists)
}
