import { text } from '#/l10n/text'
import { as, outOf, perMatch, rounded, total, withShare } from '#/ui/statisticTexts'
import type { Categories } from '#/ui/TopList'

/** In what players can be the best of a season. */
export const playerCategories = (): Categories => [
  ['rating', text('Average Players rating'), rounded(2)],
  ['goals', text('Players Goals'), total],
  ['assists', text('Players assists'), total],
  ['goalsAssistsSum', text('Players Goals + Assists'), total],
  ['penaltyGoals', text('Penalty Goals'), outOf('penaltiesTaken')],
  ['totalShots', text('total_shots_per_game'), perMatch],
  ['shotsOnTarget', text('shots_on_goal_per_game'), perMatch],
  ['bigChancesMissed', text('big_chances_missed'), total],
  ['bigChancesCreated', text('big_chances_created'), total],
  ['accuratePasses', text('Acc. passes per game'), withShare('accuratePassesPercentage')],
  ['keyPasses', text('Key passed per game'), perMatch],
  ['accurateLongBalls', text('Acc. long balls per game'), perMatch],
  [
    'successfulDribbles',
    text('Succ. dribbles per game'),
    withShare('successfulDribblesPercentage'),
  ],
  ['interceptions', text('interceptions_per_game'), perMatch],
  ['possessionLost', text('Possession Lost per game'), perMatch],
  ['yellowCards', text('yellow_cards'), total],
  ['redCards', text('red_cards'), total],
  ['saves', text('saves_per_game'), perMatch],
  ['mostConceded', text('most_conceded_per_game'), as('goalsConceded', perMatch)],
  ['leastConceded', text('Least conceded per game'), as('goalsConceded', perMatch)],
  ['cleanSheet', text('clean_sheets'), total],
]
