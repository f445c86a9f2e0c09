import { type Figures, figuresOf } from '../world/figures'
import type { Match } from '../world/match'
import type { Team } from '../world/teams'
import { shotsInsideBox, shotsOutsideBox, type Value } from './statistics'

/** What a team did in some matches, all told. */
export function teamStatisticsObject(team: Team, finished: Match[], now: number) {
  const sides = finished.map((match): [own: Figures, other: Figures] => {
    const { home, away } = figuresOf(match, now)
    return match.home === team ? [home, away] : [away, home]
  })
  const sum = (value: Value) => sides.reduce((total, [own, other]) => total + value(own, other), 0)
  const shotsFromOutside = sum(shotsOutsideBox)
  const penaltyGoals = sum((own) => own.penaltyGoals)
  const scored = sum((own) => own.goals - own.ownGoalsOfOthers)
  // No match tells how a goal was scored, so the shares of a season are always the same.
  const share = (part: number) => Math.floor((scored - penaltyGoals) * part)
  const [fromOutside, left, headed] = [share(0.15), share(0.28), share(0.18)]
  return {
    matches: finished.length,
    goalsScored: sum((own) => own.goals),
    goalsConceded: sum((_, other) => other.goals),
    penaltyGoals,
    penaltiesTaken: sum((own) => own.penaltiesTaken),
    freeKickGoals: Math.floor(fromOutside / 3),
    freeKickShots: Math.floor(shotsFromOutside / 5),
    goalsFromInsideTheBox: scored - fromOutside,
    shotsFromInsideTheBox: sum(shotsInsideBox),
    goalsFromOutsideTheBox: fromOutside,
    shotsFromOutsideTheBox: shotsFromOutside,
    rightFootGoals: scored - left - headed,
    leftFootGoals: left,
    headedGoals: headed,
    corners: sum((own) => own.corners),
    penaltyGoalsConceded: sum((_, other) => other.penaltyGoals),
    penaltiesCommited: sum((_, other) => other.penaltiesTaken),
    offsides: sum((own) => own.offsides),
    averageBallPossession: Math.round((sum((own) => own.possession) / finished.length) * 10) / 10,
    yellowCards: sum((own) => own.yellowCards),
    redCards: sum((own) => own.redCards),
  }
}
