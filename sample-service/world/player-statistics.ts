import { type Performance, performancesOf } from './performances'
import type { Player } from './players'
import { Random } from './random'
import { seasonReport } from './season-report'
import type { Team } from './teams'

/** What a player did in a season, under the names that the service gives it. */
export interface PlayerStatistics {
  appearances: number
  minutesPlayed: number
  rating: number
  goals: number
  assists: number
  goalsAssistsSum: number
  penaltyGoals: number
  penaltiesTaken: number
  penaltyWon: number
  penaltyConceded: number
  yellowCards: number
  yellowRedCards: number
  redCards: number
  goalsConceded: number
  cleanSheet: number
  saves: number
  totalShots: number
  shotsOnTarget: number
  expectedGoals: number
  bigChancesMissed: number
  bigChancesCreated: number
  keyPasses: number
  accuratePasses: number
  accuratePassesPercentage: number
  accurateLongBalls: number
  successfulDribbles: number
  successfulDribblesPercentage: number
  interceptions: number
  tackles: number
  ballRecovery: number
  possessionLost: number
  touches: number
  offsides: number
}

export interface PlayerSeason {
  player: Player
  team: Team
  statistics: PlayerStatistics
}

const positions = 'GDMF'

/** Counts follow from the matches; what no match tells follows from the minutes played. */
export function statisticsOf(player: Player, performances: Performance[]): PlayerStatistics {
  const sum = (read: (performance: Performance) => number) =>
    performances.reduce((total, performance) => total + read(performance), 0)
  const random = new Random('habits', player.id)
  const minutesPlayed = sum(({ minutes }) => minutes)
  /** Out of what goalkeepers, defenders, midfielders and forwards do in ninety minutes. */
  const about = (...often: [G: number, D: number, M: number, F: number]) => {
    const inNinetyMinutes = often[positions.indexOf(player.position)] ?? 0
    return Math.round((inNinetyMinutes * (0.6 + random.next() * 0.8) * minutesPlayed) / 90)
  }
  const goals = sum((performance) => performance.goals)
  const assists = sum((performance) => performance.assists)
  const shotsOnTarget = goals + about(0, 0.15, 0.4, 0.9)
  const totalShots = shotsOnTarget + about(0, 0.3, 0.8, 1.4)
  return {
    appearances: performances.length,
    minutesPlayed,
    rating: Math.round((sum(({ rating }) => rating) / performances.length) * 100) / 100,
    goals,
    assists,
    goalsAssistsSum: goals + assists,
    penaltyGoals: sum(({ penaltyGoals }) => penaltyGoals),
    penaltiesTaken: sum(({ penaltiesTaken }) => penaltiesTaken),
    penaltyWon: sum(({ penaltiesWon }) => penaltiesWon),
    penaltyConceded: about(0.02, 0.02, 0.01, 0),
    yellowCards: sum(({ yellowCards }) => yellowCards),
    yellowRedCards: sum(({ secondYellows }) => secondYellows),
    redCards: sum(({ redCards }) => redCards),
    goalsConceded: sum(({ conceded }) => conceded),
    cleanSheet: sum(({ conceded }) => (conceded === 0 ? 1 : 0)),
    saves: about(3, 0, 0, 0),
    totalShots,
    shotsOnTarget,
    expectedGoals: Math.round((goals * 0.6 + totalShots * 0.06) * 100) / 100,
    bigChancesMissed: about(0, 0.03, 0.12, 0.4),
    bigChancesCreated: about(0, 0.08, 0.3, 0.25),
    keyPasses: about(0, 0.5, 1.4, 1.1),
    accuratePasses: about(22, 42, 40, 20),
    accuratePassesPercentage: random.between(70, 92),
    accurateLongBalls: about(5, 3, 2, 0.4),
    successfulDribbles: about(0, 0.4, 1, 1.5),
    successfulDribblesPercentage: random.between(40, 75),
    interceptions: about(0.1, 1.6, 1, 0.3),
    tackles: about(0, 1.9, 1.6, 0.5),
    ballRecovery: about(6, 5, 5.5, 2.5),
    possessionLost: about(5, 11, 13, 14),
    touches: about(35, 62, 60, 38),
    offsides: about(0, 0.05, 0.1, 0.7),
  }
}

/** Everybody who has played in a season so far. */
export const playersOfSeason = seasonReport((finished, now): PlayerSeason[] => {
  const all = new Map<number, Performance[]>()
  for (const match of finished) {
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
})
