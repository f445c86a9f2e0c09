import { useQuery } from '@tanstack/react-query'
import { teamStatistics, teamStatisticsSeasons } from '../../../data/teamSeasons'
import { decimals, outOf, perMatch, type Statistics } from '../../../data/topPlayers'
import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import { LabelValue } from '../../../ui/LabelValue'
import { OptionalCard } from '../../../ui/OptionalCard'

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
      title={`${fixed.team} ${text('summary')} - ${seasonName ?? '-'}`}
      height={`${rows.length * 38}px`}
    >
      {(statistics) => (
        <dl>
          {rows.map(([label, value]) => (
            <LabelValue key={label} label={text(label)}>
              {value(statistics)}
            </LabelValue>
          ))}
        </dl>
      )}
    </OptionalCard>
  )
}

const total = (key: string) => (all: Statistics) => `${all[key] ?? '-'}`
const average = (key: string) => (all: Statistics) => perMatch(all[key], all.matches)
const ratio = (count: string, tries: string) => (all: Statistics) => outOf(all[count], all[tries])

const rows = [
  ['matches', total('matches')],
  ['goals_scored', total('goalsScored')],
  ['goals_per_game', average('goalsScored')],
  ['goals_conceded_per_game', average('goalsConceded')],
  ['football_penalty_goals', ratio('penaltyGoals', 'penaltiesTaken')],
  ['free_kick_goals', ratio('freeKickGoals', 'freeKickShots')],
  ['goals_inside_box', ratio('goalsFromInsideTheBox', 'shotsFromInsideTheBox')],
  ['goals_outside_box', ratio('goalsFromOutsideTheBox', 'shotsFromOutsideTheBox')],
  ['right_foot_goals', total('rightFootGoals')],
  ['left_foot_goals', total('leftFootGoals')],
  ['headed_goals', total('headedGoals')],
  ['corners_per_game', average('corners')],
  ['penalties_committed', ratio('penaltyGoalsConceded', 'penaltiesCommited')],
  ['offsides_per_game', average('offsides')],
  [
    'ball_possession',
    ({ averageBallPossession: share }) => (share === undefined ? '-' : `${decimals(share, 1)} %`),
  ],
  ['yellow_cards_per_game', average('yellowCards')],
  ['red_cards', total('redCards')],
] as const satisfies readonly (readonly [string, (all: Statistics) => string])[]
