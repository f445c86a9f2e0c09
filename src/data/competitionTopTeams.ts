import { integer, listOf, mapOf, record, required, text } from './record'
import { decimals, outOf, perMatch, type Statistics, statisticsFromJson } from './topPlayers'

const topTeamFromJson = record({
  team: required(record({ id: integer, name: text, shortName: text })),
  statistics: required(statisticsFromJson),
})

/** The best teams of a season, the best first, by the key of what they are best in. */
export const topTeamsFromJson = mapOf(listOf(topTeamFromJson))

/** What makes a team one of the best in a category. */
export function teamStatisticText(category: string, statistics: Statistics): string {
  const value = statistics[category]
  const { matches } = statistics
  switch (category) {
    case 'avgRating':
      return decimals(value, 2)
    case 'averageBallPossession':
      return value === undefined ? '-' : `${decimals(value, 1)}%`
    case 'accuratePasses':
      return perMatch(value, matches, 0)
    case 'accurateLongBalls':
    case 'shots':
    case 'successfulDribbles':
    case 'interceptions':
    case 'corners':
    case 'fouls':
      return perMatch(value, matches)
    case 'penaltyGoals':
      return outOf(value, statistics.penaltiesTaken)
    case 'penaltyGoalsConceded':
      return outOf(value, statistics.penaltiesCommited)
    default:
      return `${value ?? '-'}`
  }
}
