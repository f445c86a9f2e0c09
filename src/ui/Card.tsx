import type { ReactNode } from 'react'
import styles from './Card.module.css'

interface CardProps {
  title?: string
  children: ReactNode
  className?: string | undefined
}

/** What belongs together, on a ground of its own. */
export function Card({ title, children, className = '' }: CardProps) {
  return (
    <section className={`${styles.card} ${className}`}>
      {title && <h2 className={styles.title}>{title}</h2>}
      {children}
    </section>
  )
}
