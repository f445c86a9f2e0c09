import type { Statistic } from '#/data/matchStatistics'

/** Of these a team would rather have few. */
const unwanted = new Set([
  'Offsides',
  'Fouls',
  'Yellow cards',
  'Red cards',
  'Big chances missed',
  'Shots off target',
  'Possession lost',
  'Dispossessed',
  'Errors lead to a shot',
  'Errors lead to a goal',
])

/** The number that a shown figure begins with: 54 of "54%", 24 of "24/43 (56%)". */
const numberOf = (figure: string | null) => Number.parseFloat(figure ?? '')

/** The side whose figure is the better one, if either is. */
export function betterSide({ name, home, away }: Statistic): 'home' | 'away' | null {
  const lead = numberOf(home) - numberOf(away)
  if (!lead) return null
  return lead > 0 === !unwanted.has(name ?? '') ? 'home' : 'away'
}

/** The home team's part of both figures together, or null when there is nothing to compare. */
export function shareOfHome({ home, away }: Statistic): number | null {
  const total = numberOf(home) + numberOf(away)
  return total > 0 ? numberOf(home) / total : null
}
