import { text } from '#/l10n/text'
import { outOf, perMatch, perMatchWith, rounded, total, withUnit } from '#/ui/statisticTexts'
import type { Categories } from '#/ui/TopList'

/** In what teams can be the best of a season. */
export const teamCategories = (): Categories => [
  ['avgRating', text('Average Teams rating'), rounded(2)],
  ['goalsScored', text('Team goals scored'), total],
  ['goalsConceded', text('Team goals conceded'), total],
  ['bigChances', text('big_chances'), total],
  ['bigChancesMissed', text('big_chances_missed'), total],
  ['yellowCards', text('yellow_cards'), total],
  ['redCards', text('red_cards'), total],
  ['averageBallPossession', text('Average ball possession'), withUnit('%')],
  ['accuratePasses', text('Acc. passes per game'), perMatchWith(0)],
  ['accurateLongBalls', text('Acc. long balls per game'), perMatch],
  ['shots', text('total_shots_per_game'), perMatch],
  ['successfulDribbles', text('Succ. dribbles per game'), perMatch],
  ['interceptions', text('interceptions_per_game'), perMatch],
  ['corners', text('Total corners per game'), perMatch],
  ['fouls', text('Total fouls per game'), perMatch],
  ['penaltyGoals', text('Penalty Goals'), outOf('penaltiesTaken')],
  ['penaltyGoalsConceded', text('Penalty Goals Conceded'), outOf('penaltiesCommited')],
  ['cleanSheets', text('clean_sheets'), total],
]
