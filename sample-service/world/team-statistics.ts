import { type Figures, figuresOf } from './figures'
import { average } from './form'
import { performancesOf } from './performances'
import { seasonReport } from './season-report'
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
  for (const key of Object.keys(more) as (keyof Figures)[]) sum[key] += more[key]
}

/** Every team that has finished a match of a season so far. */
export const teamsOfSeason = seasonReport((finished, now): TeamSeason[] => {
  const seasons = new Map<Team, TeamSeason & { ratings: number[] }>()
  for (const match of finished) {
    const { home, away } = figuresOf(match, now)
    const performances = [...performancesOf(match, now).values()]
    for (const [team, own, against] of [
      [match.home, home, away],
      [match.away, away, home],
    ] as const) {
      const ratings = performances.flatMap((each) => (each.team === team ? each.rating : []))
      const season = seasons.get(team)
      if (season) {
        season.matches++
        season.cleanSheets += against.goals === 0 ? 1 : 0
        add(season.own, own)
        add(season.against, against)
        season.ratings.push(...ratings)
      } else {
        const cleanSheets = against.goals === 0 ? 1 : 0
        const first = { own: { ...own }, against: { ...against }, ratings, rating: 0 }
        seasons.set(team, { team, matches: 1, cleanSheets, ...first })
      }
    }
  }
  return [...seasons.values()].map(({ ratings, ...season }) => ({
    ...season,
    rating: Math.round(average(ratings) * 100) / 100,
  }))
})
