import { expect, it } from 'vitest'
import { isSubstitute, lineupsFromJson } from './lineups'

it('reads what a side leaves out as empty', () => {
  expect(lineupsFromJson({})).toEqual({ home: null, away: null })
  expect(lineupsFromJson({ home: { formation: null } }).home).toEqual({
    players: [],
    formation: null,
    missingPlayers: [],
  })
})

it('has a line-up although nobody can read who is missing', () => {
  const json = { home: { formation: '4-4-2', missingPlayers: [{ reason: 'injury' }] } }
  expect(lineupsFromJson(json).home).toMatchObject({ formation: '4-4-2', missingPlayers: [] })
})

it('keeps the place of a player who can not be read, and all of him that can be', () => {
  const good = { player: { name: 'Much' }, substitute: false }
  const odd = {
    player: { name: 'Will', id: '9' },
    jerseyNumber: 7,
    captain: 'yes',
    statistics: { rating: 7.1, goals: 'one' },
  }
  const json = { players: [odd, null, [good], ...Array(8).fill(good), odd] }
  const players = lineupsFromJson({ home: json }).home?.players ?? []
  expect(players.map(({ player }) => player?.name)).toEqual([
    ...['Will', undefined, undefined],
    ...Array(8).fill('Much'),
    'Will',
  ])
  expect(players[0]).toMatchObject({
    player: { id: null },
    jerseyNumber: '7',
    captain: null,
    statistics: { rating: 7.1, goals: null },
  })
  // Eleven begin, and after them come the substitutes.
  expect(players.findIndex(isSubstitute)).toBe(11)
})

it.each([
  ['home.playerColor.primary: ', { home: { playerColor: { primary: 0 } } }],
  ['confirmed: ', { confirmed: 'yes' }],
])('fails with "%s"', (message, json) => {
  expect(() => lineupsFromJson(json)).toThrow(message)
})
