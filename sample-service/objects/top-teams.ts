import type { TeamSeason } from '../world/team-statistics'
import { shots } from './statistics'

type Value = (season: TeamSeason) => number

const categories: Record<string, Value> = {
  avgRating: ({ rating }) => rating,
  goalsScored: ({ own }) => own.goals,
  goalsConceded: ({ against }) => against.goals,
  bigChances: ({ own }) => own.bigChances,
  bigChancesMissed: ({ own }) => own.missedChances,
  yellowCards: ({ own }) => own.yellowCards,
  redCards: ({ own }) => own.redCards,
  averageBallPossession: ({ own, matches }) => Math.round((own.possession / matches) * 10) / 10,
  accuratePasses: ({ own }) => own.accuratePasses,
  accurateLongBalls: ({ own }) => own.longBalls,
  shots: ({ own, against }) => shots(own, against),
  successfulDribbles: ({ own }) => own.dribbles,
  interceptions: ({ own }) => own.interceptions,
  corners: ({ own }) => own.corners,
  fouls: ({ own }) => own.fouls,
  penaltyGoals: ({ own }) => own.penaltyGoals,
  penaltyGoalsConceded: ({ against }) => against.penaltyGoals,
  cleanSheets: ({ cleanSheets }) => cleanSheets,
}

/** Sent as totals, but shown, and so ranked, per match. */
const shownPerMatch = [
  'accuratePasses',
  'accurateLongBalls',
  'shots',
  'successfulDribbles',
  'interceptions',
  'corners',
  'fouls',
]

function scoreIn(category: string, value: Value): Value {
  if (shownPerMatch.includes(category)) return (season) => value(season) / season.matches
  // The best defence comes first.
  return category === 'goalsConceded' ? (season) => -value(season) : value
}

const entry = (season: TeamSeason, category: string, value: Value) => ({
  team: { id: season.team.id, name: season.team.name, shortName: season.team.shortName },
  statistics: {
    matches: season.matches,
    avgRating: season.rating,
    penaltiesTaken: season.own.penaltiesTaken,
    penaltiesCommited: season.against.penaltiesTaken,
    [category]: value(season),
  },
})

/** All teams of a season, ranked in each category. */
export const topTeamsObject = (seasons: TeamSeason[]) =>
  Object.fromEntries(
    Object.entries(categories).map(([category, value]) => {
      const score = scoreIn(category, value)
      const ranked = [...seasons].sort((a, b) => score(b) - score(a))
      return [category, ranked.map((season) => entry(season, category, value))]
    }),
  )
