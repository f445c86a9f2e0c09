import { useQuery } from '@tanstack/react-query'
import { buzzerTiles } from '#/data/buzzerTiles'
import { Guard } from '../Guard'
import { Loaded } from '../Loaded'
import styles from './BuzzerTilesStrip.module.css'
import { MatchTile } from './MatchTile'

/** The featured matches, side by side. The strip has its height before it has its matches. */
export function BuzzerTilesStrip() {
  return (
    <Loaded
      query={useQuery(buzzerTiles)}
      loading={<div className={styles.strip} />}
      error={() => null}
    >
      {(events) =>
        !!events.length && (
          <div className={styles.strip}>
            {events.map((event) => (
              <Guard key={event.id}>
                <MatchTile event={event} />
              </Guard>
            ))}
          </div>
        )
      }
    </Loaded>
  )
}
