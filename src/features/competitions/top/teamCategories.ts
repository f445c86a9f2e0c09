import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import {
  outOf,
  perMatch,
  perMatchWith,
  rounded,
  total,
  type WriteStatistic,
  withUnit,
} from '../../../ui/statisticTexts'

/** In what teams can be the best of a season. */
export const teamCategories = (): [key: string, label: string, write: WriteStatistic][] => [
  ['avgRating', fixed.averageTeamsRating, rounded(2)],
  ['goalsScored', fixed.teamGoalsScored, total],
  ['goalsConceded', fixed.teamGoalsConceded, total],
  ['bigChances', text('big_chances'), total],
  ['bigChancesMissed', text('big_chances_missed'), total],
  ['yellowCards', text('yellow_cards'), total],
  ['redCards', text('red_cards'), total],
  ['averageBallPossession', fixed.averageBallPossession, withUnit('%')],
  ['accuratePasses', fixed.passesPerGame, perMatchWith(0)],
  ['accurateLongBalls', fixed.longBallsPerGame, perMatch],
  ['shots', text('total_shots_per_game'), perMatch],
  ['successfulDribbles', fixed.dribblesPerGame, perMatch],
  ['interceptions', text('interceptions_per_game'), perMatch],
  ['corners', fixed.cornersPerGame, perMatch],
  ['fouls', fixed.foulsPerGame, perMatch],
  ['penaltyGoals', fixed.penaltyGoals, outOf('penaltiesTaken')],
  ['penaltyGoalsConceded', fixed.penaltyGoalsConceded, outOf('penaltiesCommited')],
  ['cleanSheets', text('clean_sheets'), total],
]
