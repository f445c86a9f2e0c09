import type { ReactNode } from 'react'
import { text } from '#/l10n/text'
import styles from './Facts.module.css'
import { CountryFlag } from './Picture'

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

interface NationalityProps {
  alpha2: string | null | undefined
  /** The name of the country; missing while it is being asked for. */
  children: string | undefined
}

export const Nationality = ({ alpha2, children }: NationalityProps) => (
  <Fact label={text('nationality')}>
    {children && (
      <span className={styles.country}>
        <CountryFlag alpha2={alpha2} size={18} className={styles.flag} />
        {children}
      </span>
    )}
  </Fact>
)
