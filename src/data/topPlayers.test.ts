import { expect, test } from 'vitest'
import { playerStatisticText, topPlayersFromJson } from './topPlayers'

const entry = (id: number, statistics: unknown) => ({ player: { id }, team: { id: 1 }, statistics })

test('what can be read of the top players is kept', () => {
  const { goals, ...others } = topPlayersFromJson({
    goals: [entry(1, { goals: 9, appearances: 'ten' }), entry(2, null), entry(3, { goals: null })],
    assists: null,
    saves: 'many',
  })
  expect(others).toEqual({})
  expect(goals?.map(({ player, statistics }) => [player.id, statistics])).toEqual([
    [1, { goals: 9 }],
    [3, {}],
  ])
})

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
])('%s of %o reads %s', (category, statistics, expected) => {
  expect(playerStatisticText(category, statistics)).toBe(expected)
})
