import { expect, it } from 'vitest'
import { formationRows } from './formationRows'

it.each<[formation: string | null, starters: number, rows: number[][]]>([
  ['4-2-3-1', 11, [[1], [2, 3, 4, 5], [6, 7], [8, 9, 10], [11]]],
  ['3-5-2', 11, [[1], [2, 3, 4], [5, 6, 7, 8, 9], [10, 11]]],
  // Without a formation that places everybody, the others stand four to a row.
  ...[null, '', '4-x-2', '4--4-2', '4-4.5-1.5', '4-4', '5-5-5', '11--1'].map(
    (odd): [string | null, number, number[][]] => [
      odd,
      11,
      [[1], [2, 3, 4, 5], [6, 7, 8, 9], [10, 11]],
    ],
  ),
  ['4-4-2', 10, [[1], [2, 3, 4, 5], [6, 7, 8, 9], [10]]],
  ['4-4-2', 1, [[1]]],
  ['4-4-2', 0, [[]]],
])('places the starters of a %s with %i players', (formation, starters, rows) => {
  const players = Array.from({ length: starters }, (_, index) => index + 1)
  expect(formationRows(formation, players)).toEqual(rows)
})
