import { IconSearch } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import { openPage, openTab, useNavigation } from '#/navigation/navigation'
import { topPage } from '#/navigation/wayBack'
import styles from './BottomBar.module.css'
import { tabTable } from './tabTable'
import { useScrollsDown } from './useScrollsDown'

export function BottomBar() {
  const current = useNavigation((state) => state.tab)
  return (
    <nav className={styles.bar}>
      {tabTable.map(({ name, label, icon }) => (
        <button
          key={name}
          type="button"
          className={styles.tab}
          aria-current={name === current ? 'page' : undefined}
          onClick={() => openTab(name)}
        >
          <span className={styles.icon}>{icon}</span>
          <span className={styles.label}>{label()}</span>
        </button>
      ))}
      <SearchButton />
    </nav>
  )
}

/**
 * It stands on the roots of the tabs; on a page it would lie over what is read. While one scrolls
 * down it makes way.
 */
function SearchButton() {
  const isOnPage = useNavigation((place) => !!topPage(place))
  const tab = useNavigation((place) => place.tab)
  const isReading = useScrollsDown(tab)
  return (
    <button
      type="button"
      className={styles.search}
      hidden={isOnPage || isReading}
      aria-label={text('search')}
      onClick={() => openPage({ page: 'search' })}
    >
      <IconSearch size={30} aria-hidden />
    </button>
  )
}
