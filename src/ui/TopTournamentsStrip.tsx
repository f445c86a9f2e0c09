import { useQuery } from '@tanstack/react-query'
import { topTournaments } from '#/data/topTournaments'
import { text } from '#/l10n/text'
import { Loaded } from './Loaded'
import styles from './TopTournamentsStrip.module.css'
import { TournamentsStrip } from './TournamentsStrip'

/** The competitions most followed in the user's country; every screen shows the same ones. */
export function TopTournamentsStrip() {
  const query = useQuery(topTournaments)
  return (
    <Loaded
      query={query}
      loading={<div className={styles.loading} />}
      error={(retry) => (
        <button type="button" className={styles.retry} onClick={retry}>
          {text('Try again League')}
        </button>
      )}
    >
      {(tournaments) =>
        !!tournaments.length && (
          <TournamentsStrip tournaments={tournaments} title={text('tournaments')} />
        )
      }
    </Loaded>
  )
}
