import { useQuery } from '@tanstack/react-query'
import { type CompetitionSeason, seasonTopPlayers } from '../../../data/competitionSeason'
import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import { Loaded } from '../../../ui/Loaded'
import { NoDataView } from '../../../ui/NoDataView'
import { TopPlayers } from '../../../ui/TopPlayers'

/** The best players of a season in all that is counted. */
export const TopPlayersTab = ({ season }: { season: CompetitionSeason }) => (
  <Loaded query={useQuery(seasonTopPlayers(season))} error={() => <NoDataView />}>
    {(players) => <TopPlayers players={players} categories={categories()} withTeams />}
  </Loaded>
)

const categories = () =>
  [
    ['rating', fixed.averagePlayersRating],
    ['goals', fixed.playersGoals],
    ['assists', fixed.playersAssists],
    ['goalsAssistsSum', fixed.playersGoalsAndAssists],
    ['penaltyGoals', fixed.penaltyGoals],
    ['totalShots', text('total_shots_per_game')],
    ['shotsOnTarget', text('shots_on_goal_per_game')],
    ['bigChancesMissed', text('big_chances_missed')],
    ['bigChancesCreated', text('big_chances_created')],
    ['accuratePasses', fixed.passesPerGame],
    ['keyPasses', fixed.keyPassesPerGame],
    ['accurateLongBalls', fixed.longBallsPerGame],
    ['successfulDribbles', fixed.dribblesPerGame],
    ['interceptions', text('interceptions_per_game')],
    ['possessionLost', fixed.possessionLostPerGame],
    ['yellowCards', text('yellow_cards')],
    ['redCards', text('red_cards')],
    ['saves', text('saves_per_game')],
    ['mostConceded', text('most_conceded_per_game')],
    ['leastConceded', fixed.leastConcededPerGame],
    ['cleanSheet', text('clean_sheets')],
  ] as const
