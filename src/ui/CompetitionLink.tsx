import type { ReactNode } from 'react'
import type { Tournament } from '#/data/records/competition'
import styles from './CompetitionLink.module.css'
import { PageLink } from './PageLink'
import { CompetitionLogo } from './Picture'

interface CompetitionLinkProps {
  tournament: Tournament | null
  children: ReactNode
}

/** The logo of a competition with what there is to say of it. A tap opens its page. */
export function CompetitionLink({ tournament, children }: CompetitionLinkProps) {
  const competition = tournament?.uniqueTournament
  return (
    <PageLink
      page="competition"
      id={competition?.id}
      name={competition?.name}
      className={styles.competition}
    >
      <span className={styles.logo}>
        <CompetitionLogo id={competition?.id} size={24} />
      </span>
      <span className={styles.about}>{children}</span>
    </PageLink>
  )
}
