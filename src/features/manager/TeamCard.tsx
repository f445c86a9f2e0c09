import type { ManagerDetails } from '#/data/manager'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Card } from '#/ui/Card'
import { PageLink } from '#/ui/PageLink'
import { CountryFlag, TeamCrest } from '#/ui/Picture'
import styles from './TeamCard.module.css'

/** The team that a manager has now. */
export const TeamCard = ({ team }: { team: ManagerDetails['teams'][number] | undefined }) => (
  <Card flush>
    <PageLink page="team" id={team?.id} name={team?.name} className={styles.team}>
      <TeamCrest id={team?.id} size={40} />
      <span className={styles.name}>{team ? translated(team.name) : text('No Team')}</span>
      {team && <CountryFlag alpha2={team.category?.alpha2} size={28} />}
    </PageLink>
  </Card>
)
