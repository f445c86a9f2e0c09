import type { CSSProperties, ReactNode } from 'react'
import { Guard } from '../Guard'
import styles from './Pitch.module.css'

interface PitchProps {
  /** One half or two: see `PitchHalf`. */
  children: ReactNode
  /** Only the half of one team. */
  isHalf?: boolean
}

/** A football pitch, seen from above. */
export const Pitch = ({ children, isHalf }: PitchProps) => (
  <div className={styles.pitch}>
    <div className={`${styles.grass} ${isHalf ? styles.single : ''}`}>{children}</div>
  </div>
)

interface PitchHalfProps<T> {
  /** From the goalkeeper to the attack. */
  rows: readonly (readonly T[])[]
  /** The team plays up the picture: its goalkeeper stands at the foot. */
  playsUp?: boolean
  keyOf: (player: T) => number | null | undefined
  draw: (player: T) => ReactNode
  /** Whose players these are, for those who hear it. */
  name?: string | null | undefined
}

/** The players of one team, line by line. */
export function PitchHalf<T>({ rows, playsUp, keyOf, draw, name }: PitchHalfProps<T>) {
  const seen = playsUp ? rows.map((row) => row.toReversed()).toReversed() : rows
  return (
    <ul className={styles.half} aria-label={name ?? undefined}>
      {seen.map((row, index) => (
        <li key={index} className={styles.row} style={{ '--players': row.length } as CSSProperties}>
          {row.map((player, place) => (
            <Guard key={keyOf(player) ?? `nobody ${place}`}>{draw(player)}</Guard>
          ))}
        </li>
      ))}
    </ul>
  )
}

/** Stands in the middle while nobody is on the pitch. */
export const EmptyPitch = ({ children }: { children: ReactNode }) => (
  <div className={styles.empty}>{children}</div>
)
