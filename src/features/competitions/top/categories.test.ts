/*
 * Checks how the category tables of players and teams turn raw season statistics into the text
 * that readers see. Each row names a category, the statistics and the expected text; the helper
 * finds the category by its key and runs its writer, so a wrong writer in a table shows up as well
 * as a wrong format.
 */
import { expect, test } from 'vitest'
import type { Categories } from '#/ui/TopList'
import { playerCategories } from './playerCategories'
import { teamCategories } from './teamCategories'

/**
 * The third element of a category is its writer, called with the category's own key. An unknown
 * key yields undefined, which fails against the expected text.
 */
const written = (categories: Categories, category: string, statistics: Record<string, number>) =>
  categories.find(([key]) => key === category)?.[2](statistics, category)

// 14 shots in 10 appearances read 1.4; with none, or an unknown number, a dash stands instead of a
// division. A counted 0 stays 0.
test.each([
  ['rating', { rating: 7.456 }, '7.46'],
  ['goals', { goals: 0 }, '0'],
  ['goals', {}, '-'],
  ['cleanSheet', { cleanSheet: 8, appearances: 20 }, '8'],
  ['penaltyGoals', { penaltyGoals: 4, penaltiesTaken: 5 }, '4/5'],
  ['penaltyGoals', { penaltyGoals: 4 }, '4/-'],
  ['totalShots', { totalShots: 14, appearances: 10 }, '1.4'],
  ['totalShots', { totalShots: 14, appearances: 0 }, '-'],
  ['totalShots', { totalShots: 14 }, '-'],
  ['mostConceded', { goalsConceded: 30, appearances: 20 }, '1.5'],
  [
    'accuratePasses',
    { accuratePasses: 1046, appearances: 20, accuratePassesPercentage: 87.4 },
    '52.3  (87%)',
  ],
  ['successfulDribbles', { successfulDribbles: 30, appearances: 20 }, '1.5'],
])('of players: %s of %o reads %s', (category, statistics, expected) => {
  expect(written(playerCategories(), category, statistics)).toBe(expected)
})

// Teams divide by matches: 9046 / 20 is 452.3, written without decimals as 452.
test.each([
  ['avgRating', { avgRating: 7.1 }, '7.10'],
  ['averageBallPossession', { averageBallPossession: 55 }, '55.0%'],
  ['averageBallPossession', {}, '-'],
  ['accuratePasses', { accuratePasses: 9046, matches: 20 }, '452'],
  ['shots', { shots: 32, matches: 20 }, '1.6'],
  ['shots', { shots: 32, matches: 0 }, '-'],
  ['penaltyGoalsConceded', { penaltyGoalsConceded: 2, penaltiesCommited: 3 }, '2/3'],
  ['cleanSheets', { cleanSheets: 7, matches: 20 }, '7'],
])('of teams: %s of %o reads %s', (category, statistics, expected) => {
  expect(written(teamCategories(), category, statistics)).toBe(expected)
})
