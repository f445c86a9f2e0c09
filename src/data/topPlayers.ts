import { anyObject, integer, listOf, mapOf, type Reader, record, required, text } from './record'

/** Figures of a season by their keys; what isn't a number counts as missing. */
export type Statistics = Readonly<Record<string, number | undefined>>

export const statisticsFromJson: Reader<Statistics> = (json) =>
  Object.fromEntries(
    Object.entries(anyObject(json)).filter(([, value]) => Number.isFinite(value)),
  ) as Statistics

const topPlayerFromJson = record({
  player: required(record({ id: integer, name: text, shortName: text, position: text })),
  team: record({ id: integer }),
  statistics: required(statisticsFromJson),
})

/** The best players of a season, the best first, by the key of what they are best in. */
export const topPlayersFromJson = mapOf(listOf(topPlayerFromJson))
export type TopPlayers = ReturnType<typeof topPlayersFromJson>

const missing = Number.NaN

/** A number with so many decimals, or "-" where there is none. */
export const decimals = (value = missing, digits: number) =>
  Number.isFinite(value) ? value.toFixed(digits) : '-'

/** A total spread over the matches in which it came about. */
export const perMatch = (total = missing, matches = missing, digits = 1) =>
  decimals(total / matches, digits)

/** How many came of how many tries, such as "4/5". */
export const outOf = (count: number | undefined, tries: number | undefined) =>
  count === undefined ? '-' : `${count}/${tries ?? '-'}`

const withShare = (count: string, percentage: number | undefined) =>
  percentage === undefined ? count : `${count}  (${decimals(percentage, 0)}%)`

/** What makes a player one of the best in a category. */
export function playerStatisticText(category: string, statistics: Statistics): string {
  const value = statistics[category]
  const { appearances, goalsConceded } = statistics
  switch (category) {
    case 'rating':
      return decimals(value, 2)
    case 'penaltyGoals':
      return outOf(value, statistics.penaltiesTaken)
    case 'accuratePasses':
      return withShare(perMatch(value, appearances), statistics.accuratePassesPercentage)
    case 'successfulDribbles':
      return withShare(perMatch(value, appearances), statistics.successfulDribblesPercentage)
    case 'totalShots':
    case 'shotsOnTarget':
    case 'keyPasses':
    case 'accurateLongBalls':
    case 'interceptions':
    case 'possessionLost':
    case 'saves':
      return perMatch(value, appearances)
    case 'mostConceded':
    case 'leastConceded':
      return perMatch(goalsConceded, appearances)
    default:
      return `${value ?? '-'}`
  }
}
