import { useQuery } from '@tanstack/react-query'
import { teamPlayerSeasons, teamTopPlayers } from '../../../data/teamSeasons'
import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import { Loaded } from '../../../ui/Loaded'
import { NoDataView } from '../../../ui/NoDataView'
import { chosenIn, SeasonSelector } from '../../../ui/SeasonSelector'
import { TopPlayers } from '../../../ui/TopPlayers'
import type { SeasonTabProps } from './TeamStandings'

/** The best players of a team in a season. */
export const TeamTopPlayers = ({ teamId, choice, onChoose }: SeasonTabProps) => (
  <Loaded query={useQuery(teamPlayerSeasons(teamId))}>
    {(competitions) => {
      const { competition, season } = chosenIn(competitions, choice)
      const competitionId = competition?.uniqueTournament?.id
      return (
        <>
          <SeasonSelector competitions={competitions} choice={choice} onChoose={onChoose} />
          {competitionId != null && season?.id != null ? (
            <Season key={season.id} season={[teamId, competitionId, season.id]} />
          ) : (
            <NoDataView />
          )}
        </>
      )
    }}
  </Loaded>
)

const Season = ({ season }: { season: Parameters<typeof teamTopPlayers> }) => (
  <Loaded query={useQuery(teamTopPlayers(...season))}>
    {(players) => <TopPlayers players={players} categories={categories()} />}
  </Loaded>
)

const categories = () =>
  [
    ['rating', fixed.averagePlayersRating],
    ['goals', text('goals_scored')],
    ['assists', text('assist')],
    ['penaltyGoals', text('football_penalty_goals')],
    ['totalShots', text('total_shots_per_game')],
    ['bigChancesMissed', text('big_chances_missed')],
    ['bigChancesCreated', text('big_chances_created')],
    ['penaltyWon', text('penalty_won')],
    ['possessionLost', text('possession_lost_per_game')],
    ['yellowCards', text('yellow_cards')],
    ['redCards', text('red_cards')],
  ] as const
