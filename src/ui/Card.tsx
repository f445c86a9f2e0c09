import type { ReactNode } from 'react'
import styles from './Card.module.css'

export interface CardProps {
  title?: string | undefined
  /** Its content reaches to its edges. */
  flush?: boolean | undefined
  children: ReactNode
  className?: string | undefined
}

/** What belongs together, on a ground of its own. */
export function Card({ title, flush, children, className = '' }: CardProps) {
  return (
    <section className={`${styles.card} ${flush ? styles.flush : ''} ${className}`}>
      {title && <h2 className={styles.title}>{title}</h2>}
      {children}
    </section>
  )
}
