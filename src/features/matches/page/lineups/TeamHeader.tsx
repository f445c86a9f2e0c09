import type { EventTeam } from '../../../../data/records/team'
import { openPage } from '../../../../navigation/navigation'
import { TeamCrest } from '../../../../ui/Picture'
import { CountryLine } from './CountryLine'
import styles from './TeamHeader.module.css'

interface TeamHeaderProps {
  team: EventTeam | null
  formation: string | null | undefined
}

/** Names the team of one half of the pitch, and how it stands. */
export function TeamHeader({ team, formation }: TeamHeaderProps) {
  const name = team?.name ?? '-'
  return (
    <button
      type="button"
      className={styles.header}
      disabled={!team}
      onClick={() => team && openPage({ page: 'team', id: team.id, name })}
    >
      <span className={styles.crest}>
        <TeamCrest id={team?.id} size={28} />
      </span>
      <span className={styles.names}>
        <span className={styles.name}>{name}</span>
        <CountryLine country={team?.country} />
      </span>
      <span className={styles.formation}>{formation || '-'}</span>
    </button>
  )
}
