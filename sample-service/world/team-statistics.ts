import { type Figures, figuresOf } from './figures'
import { playersOfSeason } from './player-statistics'
import { seasonReport } from './season-report'
import type { Season } from './seasons'
import type { Team } from './teams'

export interface TeamSeason {
  team: Team
  matches: number
  cleanSheets: number
  /** Its own figures added up; divide `possession` by `matches`. */
  own: Figures
  /** Those of its opponents against it: `against.goals` are the goals it conceded. */
  against: Figures
  /** The average of its players' ratings. */
  rating: number
}

function add(sum: Figures, more: Figures) {
  for (const key in more) sum[key as keyof Figures] += more[key as keyof Figures]
}

/** The average of its players' ratings, by team. */
function ratingsOf(season: Season, now: number): Map<Team, number> {
  const totals = new Map<Team, { sum: number; amount: number }>()
  for (const { team, statistics } of playersOfSeason(season, now)) {
    const total = totals.get(team) ?? { sum: 0, amount: 0 }
    total.sum += statistics.rating * statistics.appearances
    total.amount += statistics.appearances
    totals.set(team, total)
  }
  return new Map(
    [...totals].map(([team, { sum, amount }]) => [team, Math.round((sum / amount) * 100) / 100]),
  )
}

/** Every team that has finished a match of a season so far. */
export const teamsOfSeason = seasonReport((finished, now, season): TeamSeason[] => {
  const ratings = ratingsOf(season, now)
  const seasons = new Map<Team, TeamSeason>()
  function enter(team: Team, own: Figures, against: Figures) {
    const cleanSheets = against.goals === 0 ? 1 : 0
    const known = seasons.get(team)
    if (known) {
      known.matches++
      known.cleanSheets += cleanSheets
      add(known.own, own)
      add(known.against, against)
    } else {
      // Copies, as a side's figures are also those against the other one.
      const first = { own: { ...own }, against: { ...against } }
      seasons.set(team, { team, matches: 1, cleanSheets, ...first, rating: ratings.get(team) ?? 0 })
    }
  }
  for (const match of finished) {
    const { home, away } = figuresOf(match, now)
    enter(match.home, home, away)
    enter(match.away, away, home)
  }
  return [...seasons.values()]
})
