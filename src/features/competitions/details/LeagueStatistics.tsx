import { IconEqual, IconHome, IconPlane } from '@tabler/icons-react'
import ball from '#/assets/ball.svg'
import redCard from '#/assets/incidents/red-card.svg'
import yellowCard from '#/assets/incidents/yellow-card.svg'
import { type CompetitionSeason, seasonInfo } from '#/data/competitionSeason'
import { text } from '#/l10n/text'
import { LabelValue } from '#/ui/LabelValue'
import { OptionalCard } from '#/ui/OptionalCard'
import { leagueFigures } from './leagueFigures'

/** How the matches of a season end, and what there is to see in one. */
export const LeagueStatistics = ({ season }: { season: CompetitionSeason }) => (
  <OptionalCard query={seasonInfo(season)} title={text('league_statistics')} height="228px">
    {(info) => {
      const { share, average } = leagueFigures(info)
      const icon = (src: string) => <img src={src} width={18} height={18} alt="" />
      return (
        <dl>
          <Row icon={<IconHome size={18} />} label={text('home_team_wins')}>
            {share(info.homeTeamWins)}
          </Row>
          <Row icon={<IconPlane size={18} />} label={text('away_team_wins')}>
            {share(info.awayTeamWins)}
          </Row>
          <Row icon={<IconEqual size={18} />} label={text('Games Draws')}>
            {share(info.draws)}
          </Row>
          <Row icon={icon(ball)} label={text('Average Goals')}>
            {average(info.goals)}
          </Row>
          <Row icon={icon(yellowCard)} label={text('Average Yellow cards')}>
            {average(info.yellowCards)}
          </Row>
          <Row icon={icon(redCard)} label={text('Average Red cards')}>
            {average(info.redCards)}
          </Row>
        </dl>
      )
    }}
  </OptionalCard>
)

interface RowProps {
  icon: React.ReactNode
  label: string
  children: string
}

const Row = ({ icon, label, children }: RowProps) => (
  <LabelValue
    label={
      <>
        {icon}
        {label}
      </>
    }
  >
    {children}
  </LabelValue>
)
