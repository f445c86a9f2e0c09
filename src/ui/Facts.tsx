import type { ReactNode } from 'react'
import styles from './Facts.module.css'

/** What there is to know of somebody at a glance, three facts in a row. */
export const Facts = ({ children }: { children: ReactNode }) => (
  <dl className={styles.facts}>{children}</dl>
)

interface FactProps {
  label: ReactNode
  className?: string | undefined
  children: ReactNode
}

export const Fact = ({ label, className, children }: FactProps) => (
  <div className={className}>
    <dt>{label}</dt>
    <dd dir="auto">{children}</dd>
  </div>
)
