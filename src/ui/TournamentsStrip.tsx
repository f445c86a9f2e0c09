import type { UniqueTournament } from '../data/records/competition'
import { text } from '../l10n/text'
import { CompetitionLogo } from './Picture'
import { Strip, Tile } from './Strip'
import styles from './TournamentsStrip.module.css'

type ShownTournament = Pick<UniqueTournament, 'id' | 'name'>

/** Competitions side by side, each a way to its page. */
export const TournamentsStrip = ({ tournaments }: { tournaments: readonly ShownTournament[] }) => (
  <Strip title={text('tournaments')} bare className={styles.strip}>
    {tournaments.map(({ id, name }, index) => (
      <Tile
        key={id ?? `nameless ${index}`}
        page="competition"
        id={id}
        name={name}
        width={80}
        picture={
          <span className={styles.disc}>
            <CompetitionLogo id={id} size={34} />
          </span>
        }
      />
    ))}
  </Strip>
)
