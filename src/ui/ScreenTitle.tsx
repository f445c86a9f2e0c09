import type { ReactNode } from 'react'
import styles from './ScreenTitle.module.css'

/** The title over the root of a tab. */
export const ScreenTitle = ({ children }: { children: ReactNode }) => (
  <h1 className={styles.title}>{children}</h1>
)
