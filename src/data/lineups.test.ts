import { expect, it } from 'vitest'
import { lineupsFromJson } from './lineups'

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

it.each([
  ['home.players[0].jerseyNumber: ', { home: { players: [{ jerseyNumber: 7 }] } }],
  ['away.players[0].statistics.goals: ', { away: { players: [{ statistics: { goals: '1' } }] } }],
  ['home.playerColor.primary: ', { home: { playerColor: { primary: 0 } } }],
  ['confirmed: ', { confirmed: 'yes' }],
])('fails with "%s"', (message, json) => {
  expect(() => lineupsFromJson(json)).toThrow(message)
})
