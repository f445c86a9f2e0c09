import type { EventTeam } from '#/data/records/team'
import { translated } from '#/l10n/translated'
import { CountryLine } from '#/ui/CountryLine'
import { PageLink } from '#/ui/PageLink'
import { TeamCrest } from '#/ui/Picture'
import styles from './TeamHeader.module.css'

interface TeamHeaderProps {
  team: EventTeam | null
  formation: string | null | undefined
}

/** Names the team of one half of the pitch, and how it stands. */
export function TeamHeader({ team, formation }: TeamHeaderProps) {
  return (
    <PageLink page="team" id={team?.id} name={team?.name} className={styles.header}>
      <span className={styles.crest}>
        <TeamCrest id={team?.id} size={28} />
      </span>
      <span className={styles.names}>
        <span className={styles.name}>{translated(team?.name)}</span>
        <CountryLine country={team?.country} />
      </span>
      <span className={styles.formation}>{formation || '-'}</span>
    </PageLink>
  )
}
