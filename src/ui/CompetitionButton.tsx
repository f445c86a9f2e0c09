import type { ReactNode } from 'react'
import type { Tournament } from '../data/records/competition'
import { openPage } from '../navigation/navigation'
import styles from './CompetitionButton.module.css'
import { CompetitionLogo } from './Picture'

interface CompetitionButtonProps {
  tournament: Tournament | null
  children: ReactNode
}

/** The logo of a competition with what there is to say of it. A tap opens its page. */
export function CompetitionButton({ tournament, children }: CompetitionButtonProps) {
  const competition = tournament?.uniqueTournament
  const id = competition?.id
  return (
    <button
      type="button"
      className={styles.competition}
      disabled={id == null}
      onClick={() =>
        id != null && openPage({ page: 'competition', id, name: competition?.name ?? '-' })
      }
    >
      <span className={styles.logo}>
        <CompetitionLogo id={id} size={24} />
      </span>
      <span>{children}</span>
    </button>
  )
}
