/*
 * Checks the legend and colours of a table's places, and how the reader of standings copes with
 * rows it can't read.
 */
import { describe, expect, test, vi } from 'vitest'
import { standingsRowFromJson, standingsRowsFromJson } from '#/data/records/standings'
import { promotionColour, promotionLegend } from './promotions'

describe('the colour of a place follows the order in which the zones appear', () => {
  const [red, green, blue, lightBlue, teal, grey] = [
    '#FE4746',
    '#51a331',
    '#0546A7',
    '#01CCEE',
    '#00bcd4',
    '#9e9e9e',
  ]
  // Relegation uses up a turn: in ['Relegation', 'A'] it has index 0, so A gets the colour at
  // index 1, blue. Lower-case 'relegation' is an ordinary meaning and turns green. E and F, at 4
  // and 5, are past the four zones and fall back to grey.
  test.each([
    [
      ['A', 'A', null, 'B', null, 'Relegation'],
      [green, green, grey, blue, grey, red],
    ],
    [
      ['Relegation', 'A'],
      [red, blue],
    ],
    [['relegation'], [green]],
    [
      ['A', 'B', 'C', 'D', 'E', 'F'],
      [green, blue, lightBlue, teal, grey, grey],
    ],
  ])('%j', (meanings, colours) => {
    const rows = meanings.map((text) => standingsRowFromJson({ promotion: text && { text } }))
    const legend = promotionLegend(rows)
    expect(rows.map((row) => promotionColour(legend, row))).toEqual(colours)
    expect([...legend.keys()]).toEqual([...new Set(meanings.filter((meaning) => meaning))])
  })
})

test('a row that nobody can read costs no other team its place', () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {})
  const rows = standingsRowsFromJson([{ points: 9 }, { points: 'six' }, { points: 3 }])
  expect(rows.map(({ points }) => points)).toEqual([9, null, 3])
  // One good row is enough to keep the list; without one the reader throws.
  expect(() => standingsRowsFromJson([{ points: 'six' }])).toThrow()
})
