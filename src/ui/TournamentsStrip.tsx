import type { UniqueTournament } from '../data/records/competition'
import { text } from '../l10n/text'
import { PageButton } from './PageButton'
import { CompetitionLogo } from './Picture'
import styles from './TournamentsStrip.module.css'

type ShownTournament = Pick<UniqueTournament, 'id' | 'name'>

/** Competitions side by side, each a way to its page. */
export function TournamentsStrip({ tournaments }: { tournaments: readonly ShownTournament[] }) {
  return (
    <section>
      <h2 className={styles.title}>{text('tournaments')}</h2>
      <div className={styles.strip}>
        {tournaments.map(({ id, name }, index) => (
          <PageButton
            key={id ?? `nameless ${index}`}
            page="competition"
            id={id}
            name={name}
            className={styles.tournament}
          >
            <span className={styles.disc}>
              <CompetitionLogo id={id} size={34} />
            </span>
            <span className={styles.name}>{name ?? '-'}</span>
          </PageButton>
        ))}
      </div>
    </section>
  )
}
