import { useQuery } from '@tanstack/react-query'
import { type CompetitionSeason, seasonTopTeams } from '../../../data/competitionSeason'
import { teamStatisticText } from '../../../data/competitionTopTeams'
import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import { Loaded } from '../../../ui/Loaded'
import { NoDataView } from '../../../ui/NoDataView'
import { TopLists } from '../../../ui/TopList'

/** The best teams of a season in all that is counted. */
export const TopTeamsTab = ({ season }: { season: CompetitionSeason }) => (
  <Loaded query={useQuery(seasonTopTeams(season))} error={() => <NoDataView />}>
    {(teams) => (
      <TopLists
        categories={categories()}
        leadersOf={(category) =>
          teams[category]?.map(({ team, statistics }) => ({
            page: 'team',
            id: team.id,
            name: team.name,
            value: teamStatisticText(category, statistics),
            isRating: category === 'avgRating',
          }))
        }
      />
    )}
  </Loaded>
)

const categories = () =>
  [
    ['avgRating', fixed.averageTeamsRating],
    ['goalsScored', fixed.teamGoalsScored],
    ['goalsConceded', fixed.teamGoalsConceded],
    ['bigChances', text('big_chances')],
    ['bigChancesMissed', text('big_chances_missed')],
    ['yellowCards', text('yellow_cards')],
    ['redCards', text('red_cards')],
    ['averageBallPossession', fixed.averageBallPossession],
    ['accuratePasses', fixed.passesPerGame],
    ['accurateLongBalls', fixed.longBallsPerGame],
    ['shots', text('total_shots_per_game')],
    ['successfulDribbles', fixed.dribblesPerGame],
    ['interceptions', text('interceptions_per_game')],
    ['corners', fixed.cornersPerGame],
    ['fouls', fixed.foulsPerGame],
    ['penaltyGoals', fixed.penaltyGoals],
    ['penaltyGoalsConceded', fixed.penaltyGoalsConceded],
    ['cleanSheets', text('clean_sheets')],
  ] as const
