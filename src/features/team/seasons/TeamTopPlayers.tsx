import { useQuery } from '@tanstack/react-query'
import { teamPlayerSeasons, teamTopPlayers } from '#/data/teamSeasons'
import { text } from '#/l10n/text'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { SeasonSelector } from '#/ui/SeasonSelector'
import { outOf, perMatch, rounded, total } from '#/ui/statisticTexts'
import type { Categories } from '#/ui/TopList'
import { TopPlayers } from '#/ui/TopPlayers'
import type { SeasonTabProps } from './TeamStandings'

/** The best players of a team in a season. */
export const TeamTopPlayers = ({ teamId, choice, onChoose }: SeasonTabProps) => (
  <Loaded query={useQuery(teamPlayerSeasons(teamId))}>
    {(competitions) => (
      <SeasonSelector competitions={competitions} choice={choice} onChoose={onChoose}>
        {(competitionId, season) =>
          competitionId !== null && season?.id != null ? (
            <Season key={season.id} season={[teamId, competitionId, season.id]} />
          ) : (
            <NoDataView />
          )
        }
      </SeasonSelector>
    )}
  </Loaded>
)

const Season = ({ season }: { season: Parameters<typeof teamTopPlayers> }) => (
  <Loaded query={useQuery(teamTopPlayers(...season))}>
    {(players) => <TopPlayers players={players} categories={categories()} />}
  </Loaded>
)

const categories = (): Categories => [
  ['rating', text('Average Players rating'), rounded(2)],
  ['goals', text('goals_scored'), total],
  ['assists', text('assist'), total],
  ['penaltyGoals', text('football_penalty_goals'), outOf('penaltiesTaken')],
  ['totalShots', text('total_shots_per_game'), perMatch],
  ['bigChancesMissed', text('big_chances_missed'), total],
  ['bigChancesCreated', text('big_chances_created'), total],
  ['penaltyWon', text('penalty_won'), total],
  ['possessionLost', text('possession_lost_per_game'), perMatch],
  ['yellowCards', text('yellow_cards'), total],
  ['redCards', text('red_cards'), total],
]
