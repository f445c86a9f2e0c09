import type { ReactNode } from 'react'
import styles from './LabelValue.module.css'

interface LabelValueProps {
  label: ReactNode
  children?: ReactNode
}

/** A row that names something at its start and tells it at its end; it stands in a `<dl>`. */
export const LabelValue = ({ label, children }: LabelValueProps) => (
  <div className={styles.row}>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
)
