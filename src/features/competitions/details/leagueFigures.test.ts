import { expect, test } from 'vitest'
import { leagueFigures } from './leagueFigures'

const counts = { homeTeamWins: 10, awayTeamWins: 6, draws: 4 }

test('figures are told for each match, and never made up', () => {
  const { share, average } = leagueFigures(counts)
  expect([10, 6, 4].map(share)).toEqual(['50%', '30%', '20%'])
  expect(average(52)).toBe('2.60  (52)')
  expect(average(0)).toBe('0.00  (0)')
  expect([share(null), average(null)]).toEqual(['-', '-'])
})

test.each([
  ['a result is missing', { ...counts, draws: null }],
  ['no match was played', { homeTeamWins: 0, awayTeamWins: 0, draws: 0 }],
])('nothing is told when %s', (_, odd) => {
  const { share, average } = leagueFigures(odd)
  expect([share(odd.homeTeamWins), average(52)]).toEqual(['-', '-'])
})
