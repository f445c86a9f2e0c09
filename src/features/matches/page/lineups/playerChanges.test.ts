import { expect, it } from 'vitest'
import { type Incident, incidentFromJson } from '#/data/incidents'
import { changesOf } from './playerChanges'

const card = (id: number | null, incidentClass?: string) => ({
  incidentType: 'card',
  incidentClass,
  player: id && { id },
})
const substitution = (time: number, outId: number | null, inId: number) => ({
  incidentType: 'substitution',
  time,
  playerOut: { id: outId },
  playerIn: { id: inId },
})

it.each<[what: string, id: number | null, incidents: object[], changes: unknown[]]>([
  ['nothing', 7, [card(8, 'red'), substitution(60, 8, 9)], [null, undefined, undefined]],
  ['a booking', 7, [card(7, 'yellow')], ['yellow', undefined, undefined]],
  ['a card that names no class', 7, [card(7)], ['yellow', undefined, undefined]],
  ['a red card', 7, [card(7, 'red')], ['red', undefined, undefined]],
  ['two bookings', 7, [card(7, 'yellow'), card(7, 'yellowRed')], ['red', undefined, undefined]],
  ['going off', 7, [substitution(60, 7, 9)], [null, 60, undefined]],
  ['coming on', 9, [substitution(60, 7, 9)], [null, undefined, 60]],
  [
    'coming on and going off again',
    9,
    [substitution(60, 7, 9), card(9, 'yellow'), substitution(80, 9, 10)],
    ['yellow', 80, 60],
  ],
  [
    'nothing for somebody without an id',
    null,
    [card(null, 'red'), substitution(60, null, 9)],
    [null, undefined, undefined],
  ],
  // A penalty has a player too, and a goal has a class.
  ['nothing but a goal', 7, [{ ...card(7, 'red'), incidentType: 'goal' }], [null]],
])('finds %s', (_, id, incidents, [expectedCard, offAt, onAt]) => {
  const { card, wentOff, cameOn } = changesOf(id, incidents.map(incidentFromJson) as Incident[])
  expect([card, wentOff?.time, cameOn?.time]).toEqual([expectedCard, offAt, onAt])
})
