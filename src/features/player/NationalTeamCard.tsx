import { playerNationalTeam } from '#/data/player'
import { formatDay } from '#/l10n/format'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { TeamCrest } from '#/ui/Picture'
import styles from './NationalTeamCard.module.css'

/** Since when and how often a player has played for his country. */
export const NationalTeamCard = ({ id }: { id: number }) => (
  <OptionalCard query={playerNationalTeam(id)} flush>
    {(statistics) => {
      if (!statistics) return null
      const { team, debutTimestamp, appearances, goals } = statistics
      return (
        <PageLink page="team" id={team?.id} name={team?.name} className={styles.team}>
          <TeamCrest id={team?.id} size={40} />
          <span className={styles.name}>
            {translated(team?.name)}
            <small>
              {text('national_team_debut')}
              {formatDay(debutTimestamp, 'MMM dd, yyyy')}
            </small>
          </span>
          <span className={styles.count}>
            <small>{text('tennis_games_stat')}</small>
            {appearances ?? '-'}
          </span>
          <span className={styles.count}>
            <small>{text('goals')}</small>
            {goals ?? '-'}
          </span>
        </PageLink>
      )
    }}
  </OptionalCard>
)
