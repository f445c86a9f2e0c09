/*
 * Loads the matches now running and shows them grouped by tournament, or a short line of text when
 * the list is empty. It brings no scroller, so whoever shows it supplies one.
 */
import { useQuery } from '@tanstack/react-query'
import { liveEvents } from '#/data/liveEvents'
import { text } from '#/l10n/text'
import { Loaded } from '#/ui/Loaded'
import { TournamentGroups } from '#/ui/match/TournamentGroup'
import styles from './LiveEventsList.module.css'

/** Every match that is running now. */
export function LiveEventsList() {
  const query = useQuery(liveEvents)
  return (
    <Loaded query={query}>
      {(events) =>
        events.length ? (
          <TournamentGroups events={events} />
        ) : (
          <p className={styles.none}>{text('Live 0')}</p>
        )
      }
    </Loaded>
  )
}
