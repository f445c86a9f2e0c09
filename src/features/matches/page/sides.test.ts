import { expect, test } from 'vitest'
import { eventTeamFromJson } from '#/data/records/team'
import { colourOf } from './headToHead/sideColour'
import { betterSide, shareOfHome } from './statistics/comparison'

const grey = '#9F9F9F'

test.each([
  ['#6cabdd', '#ffffff', '#6cabdd'],
  ['#ffffff', '#132257', '#132257'],
  ['#FFFFFF', null, grey],
  [null, '#132257', grey],
  ['red; background: url(//example.org)', null, grey],
])('a team in %j and %j is drawn in %j', (primary, secondary, colour) => {
  expect(colourOf(eventTeamFromJson({ id: 1, teamColors: { primary, secondary } }))).toBe(colour)
})

test.each([
  ['Passes', '612', '401', 'home', 612 / 1013],
  ['Expected goals', '0.97', '1.84', 'away', 0.97 / 2.81],
  ['Long balls', '24/43 (56%)', '19/51 (37%)', 'home', 24 / 43],
  ['Fouls', '12', '8', 'away', 0.6],
  ['Corner kicks', '3', '3', null, 0.5],
  ['Big chances', '0', '0', null, null],
  ['Tackles', null, '4', null, null],
])('%s, %j to %j: %j is better', (name, home, away, better, share) => {
  const figures = { name, home, away, homeValue: null, awayValue: null }
  expect(betterSide(figures)).toBe(better)
  expect(shareOfHome(figures)).toBe(share)
})
