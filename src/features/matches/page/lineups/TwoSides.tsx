import type { ReactNode } from 'react'
import { Card } from '#/ui/Card'
import styles from './TwoSides.module.css'

interface TwoSidesProps {
  title?: string | undefined
  home: ReactNode
  away: ReactNode
}

/** A card with the home team's people beside those of the away team. */
export const TwoSides = ({ title, home, away }: TwoSidesProps) => (
  <Card title={title}>
    <div className={styles.sides}>
      <div className={styles.side}>{home}</div>
      <div className={styles.side}>{away}</div>
    </div>
  </Card>
)
