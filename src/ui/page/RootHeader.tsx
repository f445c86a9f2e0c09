import { IconSearch } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import { openPage } from '#/navigation/navigation'
import styles from './RootHeader.module.css'

/** The head of a tab from which things are looked for: its title and the way to the search. */
export const RootHeader = ({ title }: { title: string }) => (
  <header className={styles.header}>
    <h1 className={styles.title}>{title}</h1>
    <button
      type="button"
      className={styles.search}
      aria-label={text('search')}
      onClick={() => openPage({ page: 'search' })}
    >
      <IconSearch size={22} aria-hidden />
    </button>
  </header>
)
