import { matchesOfSeason } from './matches'
import { type Performance, performancesOf } from './performances'
import type { Player, Position } from './players'
import { Random } from './random'
import { remember } from './remember'
import type { Season } from './seasons'
import { isOver } from './state'
import type { Team } from './teams'

/** What a player did in a season, under the names that the service gives it. */
export interface PlayerStatistics extends Record<Habit, number> {
  appearances: number
  minutesPlayed: number
  rating: number
  goals: number
  assists: number
  goalsAssistsSum: number
  penaltyGoals: number
  penaltiesTaken: number
  penaltyWon: number
  yellowCards: number
  yellowRedCards: number
  redCards: number
  goalsConceded: number
  cleanSheet: number
  totalShots: number
  shotsOnTarget: number
  expectedGoals: number
  accuratePassesPercentage: number
  successfulDribblesPercentage: number
}

export interface PlayerSeason {
  player: Player
  team: Team
  statistics: PlayerStatistics
}

/** How often a player does something in ninety minutes, by position. */
const habits = {
  savedShots: { G: 0, D: 0.15, M: 0.4, F: 0.9 },
  missedShots: { G: 0, D: 0.3, M: 0.8, F: 1.4 },
  bigChancesMissed: { G: 0, D: 0.03, M: 0.12, F: 0.4 },
  bigChancesCreated: { G: 0, D: 0.08, M: 0.3, F: 0.25 },
  accuratePasses: { G: 22, D: 42, M: 40, F: 20 },
  keyPasses: { G: 0, D: 0.5, M: 1.4, F: 1.1 },
  accurateLongBalls: { G: 5, D: 3, M: 2, F: 0.4 },
  successfulDribbles: { G: 0, D: 0.4, M: 1, F: 1.5 },
  interceptions: { G: 0.1, D: 1.6, M: 1, F: 0.3 },
  possessionLost: { G: 5, D: 11, M: 13, F: 14 },
  touches: { G: 35, D: 62, M: 60, F: 38 },
  tackles: { G: 0, D: 1.9, M: 1.6, F: 0.5 },
  ballRecovery: { G: 6, D: 5, M: 5.5, F: 2.5 },
  offsides: { G: 0, D: 0.05, M: 0.1, F: 0.7 },
  penaltyConceded: { G: 0.02, D: 0.02, M: 0.01, F: 0 },
  saves: { G: 3, D: 0, M: 0, F: 0 },
} satisfies Record<string, Record<Position, number>>

type Habit = keyof typeof habits

const total = (performances: Performance[], key: 'goals' | 'assists' | 'minutes' | 'conceded') =>
  performances.reduce((sum, performance) => sum + performance[key], 0)

const count = (performances: Performance[], test: (performance: Performance) => boolean) =>
  performances.filter(test).length

/** Counts follow from the matches; what no match tells follows from the minutes played. */
export function statisticsOf(player: Player, performances: Performance[]): PlayerStatistics {
  const minutesPlayed = total(performances, 'minutes')
  const goals = total(performances, 'goals')
  const assists = total(performances, 'assists')
  const penaltyGoals = performances.reduce((sum, each) => sum + each.penaltyGoals, 0)
  const random = new Random('habits', player.id)
  const amounts = Object.fromEntries(
    Object.entries(habits).map(([habit, often]) => {
      const perMatch = often[player.position] * (0.6 + random.next() * 0.8)
      return [habit, Math.round((perMatch * minutesPlayed) / 90)]
    }),
  ) as Record<Habit, number>
  const shotsOnTarget = goals + amounts.savedShots
  const totalShots = shotsOnTarget + amounts.missedShots
  const ratings = performances.reduce((sum, { rating }) => sum + rating, 0)
  return {
    ...amounts,
    appearances: performances.length,
    minutesPlayed,
    rating: Math.round((ratings / performances.length) * 100) / 100,
    goals,
    assists,
    goalsAssistsSum: goals + assists,
    penaltyGoals,
    penaltiesTaken: performances.reduce((sum, each) => sum + each.penaltiesTaken, 0),
    penaltyWon: performances.reduce((sum, each) => sum + each.penaltiesWon, 0),
    yellowCards: count(performances, ({ yellowCards }) => yellowCards > 0),
    yellowRedCards: count(performances, ({ secondYellows }) => secondYellows > 0),
    redCards: count(performances, ({ redCards }) => redCards > 0),
    goalsConceded: total(performances, 'conceded'),
    cleanSheet: count(performances, ({ conceded }) => conceded === 0),
    totalShots,
    shotsOnTarget,
    expectedGoals: Math.round((goals * 0.6 + totalShots * 0.06) * 100) / 100,
    accuratePassesPercentage: 70 + Math.round(random.next() * 22),
    successfulDribblesPercentage: 40 + Math.round(random.next() * 35),
  }
}

function workOut(season: Season, now: number): PlayerSeason[] {
  const all = new Map<number, Performance[]>()
  for (const match of matchesOfSeason(season)) {
    if (!isOver(match, now)) continue
    for (const [id, performance] of performancesOf(match, now)) {
      const known = all.get(id)
      if (known) known.push(performance)
      else all.set(id, [performance])
    }
  }
  return [...all.values()].flatMap((performances) => {
    const [first] = performances
    if (!first) return []
    const { player, team } = first
    return [{ player, team, statistics: statisticsOf(player, performances) }]
  })
}

const lastWorkedOut = remember((_: Season) => ({ finished: -1, players: [] as PlayerSeason[] }))

/** Everybody who has played in a season so far. */
export function playersOfSeason(season: Season, now: number): PlayerSeason[] {
  const finished = matchesOfSeason(season).filter((match) => isOver(match, now)).length
  const last = lastWorkedOut(season)
  if (last.finished !== finished) {
    last.finished = finished
    last.players = workOut(season, now)
  }
  return last.players
}
