import type { ReactNode } from 'react'
import styles from './RoundLogo.module.css'

/** A crest or a photo on a white disc in a thin ring. */
export const RoundLogo = ({ size, children }: { size: number; children: ReactNode }) => (
  <span className={styles.logo} style={{ width: size, height: size }}>
    {children}
  </span>
)
