import type { ReactNode } from 'react'
import type { Tournament } from '#/data/records/competition'
import styles from './CompetitionButton.module.css'
import { PageButton } from './PageButton'
import { CompetitionLogo } from './Picture'

interface CompetitionButtonProps {
  tournament: Tournament | null
  children: ReactNode
}

/** The logo of a competition with what there is to say of it. A tap opens its page. */
export function CompetitionButton({ tournament, children }: CompetitionButtonProps) {
  const competition = tournament?.uniqueTournament
  return (
    <PageButton
      page="competition"
      id={competition?.id}
      name={competition?.name}
      className={styles.competition}
    >
      <span className={styles.logo}>
        <CompetitionLogo id={competition?.id} size={24} />
      </span>
      <span>{children}</span>
    </PageButton>
  )
}
