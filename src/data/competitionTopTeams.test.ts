import { expect, test } from 'vitest'
import { teamStatisticText } from './competitionTopTeams'

test.each([
  ['avgRating', { avgRating: 7.1 }, '7.10'],
  ['averageBallPossession', { averageBallPossession: 55 }, '55.0%'],
  ['averageBallPossession', {}, '-'],
  ['accuratePasses', { accuratePasses: 9046, matches: 20 }, '452'],
  ['shots', { shots: 32, matches: 20 }, '1.6'],
  ['shots', { shots: 32, matches: 0 }, '-'],
  ['penaltyGoalsConceded', { penaltyGoalsConceded: 2, penaltiesCommited: 3 }, '2/3'],
  ['cleanSheets', { cleanSheets: 7, matches: 20 }, '7'],
])('%s of %o reads %s', (category, statistics, expected) => {
  expect(teamStatisticText(category, statistics)).toBe(expected)
})
