import type { ReactNode } from 'react'
import { PageLink } from '../PageLink'
import { PersonName } from '../PersonName'
import { PlayerPhoto } from '../Picture'
import { RatingBadge } from '../RatingBadge'
import { ShirtNumber } from '../ShirtNumber'
import styles from './PitchPlayer.module.css'

interface PitchPlayerProps {
  player: { id: number | null; name?: string | null; shortName: string | null } | null
  rating: number | null | undefined
  number: string | null | undefined
  /** Further signs around the photo. */
  children?: ReactNode
}

/**
 * A player on the pitch. Everything around his photo has a place of its own that is kept while it
 * is empty, so that a goal moves nothing.
 */
export const PitchPlayer = ({ player, rating, number, children }: PitchPlayerProps) => (
  <PageLink
    page="player"
    id={player?.id}
    name={player?.name ?? player?.shortName}
    shirt={number}
    className={styles.player}
  >
    <PersonName name={player?.shortName} className={styles.name} />
    <span className={styles.disc}>
      <PlayerPhoto id={player?.id} size={43} className={styles.photo} />
      <RatingBadge rating={rating} className={styles.rating} />
      <ShirtNumber number={number} className={styles.number} />
      {children}
    </span>
  </PageLink>
)
