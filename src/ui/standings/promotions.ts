import type { StandingsRow } from '#/data/records/standings'

const relegation = '#FE4746'
const zones = ['#51a331', '#0546A7', '#01CCEE', '#00bcd4']
const noZone = '#9e9e9e'

/**
 * What the places of a table lead to and the colour of each, in table order. Relegation is always
 * red, and takes up its turn in the order of the colours too.
 */
export function promotionLegend(rows: readonly StandingsRow[]): ReadonlyMap<string, string> {
  const meanings = new Set(rows.flatMap(({ promotion }) => promotion?.text ?? []))
  return new Map(
    [...meanings].map((meaning, index) => [
      meaning,
      meaning === 'Relegation' ? relegation : (zones[index] ?? noZone),
    ]),
  )
}

export const promotionColour = (legend: ReadonlyMap<string, string>, row: StandingsRow) =>
  legend.get(row.promotion?.text ?? '') ?? noZone
