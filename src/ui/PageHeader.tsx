import { IconArrowLeft } from '@tabler/icons-react'
import type { ReactNode } from 'react'
import { goBack } from '../navigation/navigation'
import styles from './PageHeader.module.css'

/** The head of a page that lies over a tab: the way back, its title, and what else it can do. */
export function PageHeader({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <header className={styles.header}>
      <BackButton />
      <h1 className={styles.title}>{title}</h1>
      {children}
    </header>
  )
}

export function BackButton() {
  return (
    <button type="button" className={styles.back} onClick={goBack} aria-label="Back">
      <IconArrowLeft aria-hidden />
    </button>
  )
}
