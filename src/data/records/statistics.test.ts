import { expect, test } from 'vitest'
import { topPlayersFromJson } from './statistics'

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
