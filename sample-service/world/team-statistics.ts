import { countOf, courseOf, goalsOf } from './course'
import { type Figures, figuresOf } from './figures'
import { playsIn } from './fixtures'
import { average } from './form'
import { matchesOfSeason } from './matches'
import { performancesOf } from './performances'
import type { Season } from './seasons'
import { isOver } from './state'
import type { Team } from './teams'

/** A team's figures added up over a season; `possession` is the average. */
export interface TeamSeason extends Figures {
  team: Team
  matches: number
  conceded: number
  cleanSheets: number
  penaltyGoals: number
  penaltiesTaken: number
  penaltyGoalsConceded: number
  penaltiesCommitted: number
  rating: number
}

/** Null until the team has finished a match of the season. */
export function teamInSeason(team: Team, season: Season, now: number): TeamSeason | null {
  const matches = matchesOfSeason(season).filter(
    (match) => playsIn(team, match) && isOver(match, now),
  )
  if (matches.length === 0) return null
  const figures = matches.map((match) => {
    const { home, away } = figuresOf(match, now)
    return match.home === team ? home : away
  })
  const keys = Object.keys(figures[0] ?? {}) as (keyof Figures)[]
  const sums = Object.fromEntries(
    keys.map((key) => [key, figures.reduce((sum, each) => sum + each[key], 0)]),
  ) as unknown as Figures
  const sides = matches.map((match) => ({
    isHome: match.home === team,
    moments: courseOf(match).moments,
  }))
  const sum = (count: (side: (typeof sides)[number]) => number) =>
    sides.reduce((total, side) => total + count(side), 0)
  const ratings = matches.flatMap((match) =>
    [...performancesOf(match, now).values()]
      .filter((performance) => performance.team === team)
      .map(({ rating }) => rating),
  )
  return {
    ...sums,
    team,
    matches: matches.length,
    goals: sum(({ moments, isHome }) => goalsOf(moments, isHome)),
    conceded: sum(({ moments, isHome }) => goalsOf(moments, !isHome)),
    cleanSheets: sides.filter(({ moments, isHome }) => goalsOf(moments, !isHome) === 0).length,
    penaltyGoals: sum(({ moments, isHome }) => countOf(moments, isHome, 'penalty')),
    penaltiesTaken: sum(({ moments, isHome }) =>
      countOf(moments, isHome, 'penalty', 'missedPenalty'),
    ),
    penaltyGoalsConceded: sum(({ moments, isHome }) => countOf(moments, !isHome, 'penalty')),
    penaltiesCommitted: sum(({ moments, isHome }) =>
      countOf(moments, !isHome, 'penalty', 'missedPenalty'),
    ),
    possession: Math.round(sums.possession / matches.length),
    rating: Math.round(average(ratings) * 100) / 100,
  }
}
