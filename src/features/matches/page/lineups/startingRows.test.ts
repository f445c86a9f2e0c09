import { expect, it } from 'vitest'
import { lineupsFromJson, type TeamLineup } from '../../../../data/lineups'
import { startingRows } from './startingRows'

/** Players 1, 2, 3 ... in the service's order, with substitutes behind them. */
const team = (formation: string | null, starters = 11) =>
  lineupsFromJson({
    home: {
      formation,
      players: Array.from({ length: starters + 3 }, (_, index) => ({
        player: { id: index + 1 },
        // Keepers, wing-backs and players whom nobody placed have letters of their own.
        position: ['G', 'WB', null][index % 3],
        ...(index >= starters && { substitute: true }),
      })),
    },
  }).home as TeamLineup

const idsOf = (lineup: TeamLineup) =>
  startingRows(lineup).map((row) => row.map(({ player }) => player?.id))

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
])('places the starters of a %s with %i players', (formation, starters, rows) => {
  expect(idsOf(team(formation, starters))).toEqual(rows)
})

it('has an empty pitch for a team that named nobody', () => {
  expect(idsOf(team('4-4-2', 0)).flat()).toEqual([])
})
