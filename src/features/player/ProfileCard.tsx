import { useQuery } from '@tanstack/react-query'
import { type NationalTeamStatistics, playerNationalTeam } from '#/data/player'
import type { Player } from '#/data/records/player'
import { formatDay, formatNumber } from '#/l10n/format'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Card } from '#/ui/Card'
import { Fact, Facts, Nationality } from '#/ui/Facts'
import { PageLink } from '#/ui/PageLink'
import { TeamCrest } from '#/ui/Picture'
import { ageText, eurosText } from '#/ui/personTexts'
import styles from './ProfileCard.module.css'

interface ProfileCardProps {
  id: number
  /** Missing while he is being asked for: everything has its place by then. */
  player: Player | undefined
  /** The number on his shirt, where the page was opened by somebody who knew it. */
  shirt: string | undefined
}

const datePattern = 'dd MMM, yyyy'

/** For whom a player plays, and who he is. */
export function ProfileCard({ id, player, shirt }: ProfileCardProps) {
  const nationalTeam = useQuery(playerNationalTeam(id))
  const { country, dateOfBirthTimestamp: birth, height } = player ?? {}
  return (
    <Card flush>
      <div className={`${styles.teams} ${nationalTeam.isPending ? styles.waiting : ''}`}>
        {player && <Club player={player} />}
        {nationalTeam.isPending && <span className={styles.team} />}
        {player && nationalTeam.data && <NationalTeam statistics={nationalTeam.data} />}
      </div>
      <Facts>
        <Nationality alpha2={country?.alpha2}>{player && translated(country?.name)}</Nationality>
        <Fact label={player && formatDay(birth, datePattern, '- - -')}>
          {player && ageText(birth)}
        </Fact>
        <Fact label={text('height')}>
          {player && (height ? formatNumber(height, { style: 'unit', unit: 'centimeter' }) : '-')}
        </Fact>
        <Fact label={text('pref. Foot')}>{player && translated(player.preferredFoot)}</Fact>
        <Fact label={text('shirt_number')}>{player ? (player.shirtNumber ?? '-') : shirt}</Fact>
        <Fact label={text('PLAYER VALUE')} className={styles.value}>
          {player && eurosText(player.proposedMarketValue)}
        </Fact>
      </Facts>
    </Card>
  )
}

function Club({ player: { team, contractUntilTimestamp } }: { player: Player }) {
  return (
    <PageLink page="team" id={team?.id} name={team?.name} className={styles.team}>
      <TeamCrest id={team?.id} size={40} />
      <span className={styles.name}>{translated(team?.name)}</span>
      {contractUntilTimestamp !== null && (
        <span className={styles.detail}>
          {text('Contract until: ')}
          {formatDay(contractUntilTimestamp, datePattern)}
        </span>
      )}
    </PageLink>
  )
}

function NationalTeam({ statistics }: { statistics: NationalTeamStatistics }) {
  const { team, debutTimestamp, appearances, goals } = statistics
  return (
    <PageLink page="team" id={team?.id} name={team?.name} className={styles.team}>
      <TeamCrest id={team?.id} size={32} />
      <span className={styles.name}>{translated(team?.name)}</span>
      <span className={styles.detail}>
        {text('national_team_debut')}
        {formatDay(debutTimestamp, datePattern)}
      </span>
      <span className={styles.detail}>
        {text('tennis_games_stat')}({appearances ?? '-'}) | {text('goals')}({goals ?? '-'})
      </span>
    </PageLink>
  )
}
