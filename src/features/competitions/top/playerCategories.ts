import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import {
  as,
  outOf,
  perMatch,
  rounded,
  total,
  type WriteStatistic,
  withShare,
} from '../../../ui/statisticTexts'

/** In what players can be the best of a season. */
export const playerCategories = (): [key: string, label: string, write: WriteStatistic][] => [
  ['rating', fixed.averagePlayersRating, rounded(2)],
  ['goals', fixed.playersGoals, total],
  ['assists', fixed.playersAssists, total],
  ['goalsAssistsSum', fixed.playersGoalsAndAssists, total],
  ['penaltyGoals', fixed.penaltyGoals, outOf('penaltiesTaken')],
  ['totalShots', text('total_shots_per_game'), perMatch],
  ['shotsOnTarget', text('shots_on_goal_per_game'), perMatch],
  ['bigChancesMissed', text('big_chances_missed'), total],
  ['bigChancesCreated', text('big_chances_created'), total],
  ['accuratePasses', fixed.passesPerGame, withShare('accuratePassesPercentage')],
  ['keyPasses', fixed.keyPassesPerGame, perMatch],
  ['accurateLongBalls', fixed.longBallsPerGame, perMatch],
  ['successfulDribbles', fixed.dribblesPerGame, withShare('successfulDribblesPercentage')],
  ['interceptions', text('interceptions_per_game'), perMatch],
  ['possessionLost', fixed.possessionLostPerGame, perMatch],
  ['yellowCards', text('yellow_cards'), total],
  ['redCards', text('red_cards'), total],
  ['saves', text('saves_per_game'), perMatch],
  ['mostConceded', text('most_conceded_per_game'), as('goalsConceded', perMatch)],
  ['leastConceded', fixed.leastConcededPerGame, as('goalsConceded', perMatch)],
  ['cleanSheet', text('clean_sheets'), total],
]
