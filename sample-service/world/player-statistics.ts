/*
 * Adds up the performances of many matches by player and turns each total into the statistics of a
 * season. Goals, cards, minutes and ratings are sums over the matches, while passes, tackles and
 * the like are drawn from a stream that belongs to the player and scaled by his minutes. The same
 * matches therefore give the same statistics at each call.
 */
import type { Match } from './match'
import { emptyPerformance, type Performance, performancesOf } from './performances'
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

/**
 * The order must be that of the parameters of `about`, which are looked up by the index of a
 * letter in here.
 */
const positions = 'GDMF'

/** What a player has done in all his matches of a season. */
interface Total {
  /** Also of the ratings. */
  sum: Performance
  appearances: number
  cleanSheets: number
}

function add(total: Total, more: Performance) {
  const { sum } = total
  total.appearances++
  // The match added last decides the team, so matches have to come oldest first for this to be his
  // latest one.
  sum.team = more.team
  // Goals against are those of the whole team, so a forward or a late substitute gets a clean
  // sheet as well.
  if (more.conceded === 0) total.cleanSheets++
  sum.minutes += more.minutes
  sum.goals += more.goals
  sum.penaltyGoals += more.penaltyGoals
  sum.penaltiesTaken += more.penaltiesTaken
  sum.penaltiesWon += more.penaltiesWon
  sum.assists += more.assists
  sum.yellowCards += more.yellowCards
  sum.secondYellows += more.secondYellows
  sum.redCards += more.redCards
  sum.conceded += more.conceded
  sum.rating += more.rating
}

/** Counts follow from the matches; what no match tells follows from the minutes played. */
function statisticsOf({ sum, appearances, cleanSheets }: Total): PlayerStatistics {
  const { player, minutes, goals, assists } = sum
  // Each call of `about` takes one draw, even where the rate is 0, so the order of the calls below
  // is part of the result: one put in between changes all that follow. As a player's draws stay
  // the same, his counts grow with his minutes and never fall back.
  const random = new Random('habits', player.id)
  const position = positions.indexOf(player.position)
  /** Out of what goalkeepers, defenders, midfielders and forwards do in ninety minutes. */
  const about = (...often: [G: number, D: number, M: number, F: number]) =>
    Math.round(((often[position] ?? 0) * (0.6 + random.next() * 0.8) * minutes) / 90)
  // Built on the goals, and the total on this, so that goals never exceed shots on target, nor
  // these all shots. A forward with 5 goals in 900 minutes and a draw of 0.5 gets 5 + 0.9 * 1.0 *
  // 10 = 14.
  const shotsOnTarget = goals + about(0, 0.15, 0.4, 0.9)
  const totalShots = shotsOnTarget + about(0, 0.3, 0.8, 1.4)
  return {
    appearances,
    minutesPlayed: minutes,
    rating: Math.round((sum.rating / appearances) * 100) / 100,
    goals,
    assists,
    goalsAssistsSum: goals + assists,
    penaltyGoals: sum.penaltyGoals,
    penaltiesTaken: sum.penaltiesTaken,
    penaltyWon: sum.penaltiesWon,
    penaltyConceded: about(0.02, 0.02, 0.01, 0),
    yellowCards: sum.yellowCards,
    yellowRedCards: sum.secondYellows,
    redCards: sum.redCards,
    goalsConceded: sum.conceded,
    cleanSheet: cleanSheets,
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

/**
 * Everybody who has played in some matches of a season, with the team he was with last; or only
 * what was done for one team.
 */
export function playersIn(matches: Match[], now: number, forTeam?: Team): PlayerSeason[] {
  const totals = new Map<number, Total>()
  for (const match of matches) {
    for (const [id, performance] of performancesOf(match, now)) {
      if (forTeam && performance.team !== forTeam) continue
      let total = totals.get(id)
      if (!total) {
        // Starts at 0 minutes, as the first match is added below like the others. A total thus has
        // at least one appearance by the time its ratings are divided by that number.
        const sum = emptyPerformance(performance.player, performance.team, 0)
        total = { sum, appearances: 0, cleanSheets: 0 }
        totals.set(id, total)
      }
      add(total, performance)
    }
  }
  return [...totals.values()].map((total) => ({
    player: total.sum.player,
    team: total.sum.team,
    statistics: statisticsOf(total),
  }))
}

/**
 * No team is passed on, so somebody who changed teams during the season has one entry with all his
 * matches.
 */
export const playersOfSeason = seasonReport((finished, now) => playersIn(finished, now))
