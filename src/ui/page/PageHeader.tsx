import { IconArrowLeft } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import { goBack } from '#/navigation/navigation'
import styles from './PageHeader.module.css'

/** The head of a page that lies over a tab: the way back and its title. */
export function PageHeader({ title }: { title: string }) {
  return (
    <header className={styles.header}>
      <BackButton />
      <h1 className={styles.title}>{title}</h1>
    </header>
  )
}

export function BackButton() {
  return (
    <button type="button" className={styles.back} onClick={goBack} aria-label={text('Back')}>
      <IconArrowLeft aria-hidden />
    </button>
  )
}
