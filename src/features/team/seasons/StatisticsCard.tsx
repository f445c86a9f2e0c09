import { useQuery } from '@tanstack/react-query'
import { teamStatistics, teamStatisticsSeasons } from '#/data/teamSeasons'
import type { TextKey } from '#/l10n/screenKeys'
import { text } from '#/l10n/text'
import { LabelValue } from '#/ui/LabelValue'
import { OptionalCard } from '#/ui/OptionalCard'
import { outOf, perMatch, total, type WriteStatistic, withUnit } from '#/ui/statisticTexts'

interface StatisticsCardProps {
  teamId: number
  competitionId: number
  /** Statistics know a season by its year only. */
  year: string | null
  seasonName: string | null
}

/** What a team did in a season. Where that isn't known of this very season, there is no card. */
export function StatisticsCard({ teamId, competitionId, year, seasonName }: StatisticsCardProps) {
  const { data: competitions } = useQuery(teamStatisticsSeasons(teamId))
  const season = competitions
    ?.find(({ uniqueTournament }) => uniqueTournament?.id === competitionId)
    ?.seasons.find((each) => each.year !== null && each.year === year)
  if (season?.id == null) return null
  return (
    <OptionalCard
      query={teamStatistics(teamId, competitionId, season.id)}
      title={`${text('Team Summary')} - ${seasonName ?? '-'}`}
      height={`${rows.length * 38}px`}
    >
      {(statistics) => (
        <dl>
          {rows.map(([label, key, write]) => (
            <LabelValue key={label} label={text(label)}>
              {write(statistics, key)}
            </LabelValue>
          ))}
        </dl>
      )}
    </OptionalCard>
  )
}

const rows = [
  ['matches', 'matches', total],
  ['goals_scored', 'goalsScored', total],
  ['goals_per_game', 'goalsScored', perMatch],
  ['goals_conceded_per_game', 'goalsConceded', perMatch],
  ['football_penalty_goals', 'penaltyGoals', outOf('penaltiesTaken')],
  ['free_kick_goals', 'freeKickGoals', outOf('freeKickShots')],
  ['goals_inside_box', 'goalsFromInsideTheBox', outOf('shotsFromInsideTheBox')],
  ['goals_outside_box', 'goalsFromOutsideTheBox', outOf('shotsFromOutsideTheBox')],
  ['right_foot_goals', 'rightFootGoals', total],
  ['left_foot_goals', 'leftFootGoals', total],
  ['headed_goals', 'headedGoals', total],
  ['corners_per_game', 'corners', perMatch],
  ['penalties_committed', 'penaltyGoalsConceded', outOf('penaltiesCommited')],
  ['offsides_per_game', 'offsides', perMatch],
  ['ball_possession', 'averageBallPossession', withUnit(' %')],
  ['yellow_cards_per_game', 'yellowCards', perMatch],
  ['red_cards', 'redCards', total],
] as const satisfies readonly (readonly [TextKey, string, WriteStatistic])[]
