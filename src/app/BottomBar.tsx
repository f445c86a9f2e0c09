import { IconSearch } from '@tabler/icons-react'
import { openPage, openTab, useNavigation } from '../navigation/navigation'
import styles from './BottomBar.module.css'
import { tabTable } from './tabTable'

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

function SearchButton() {
  const isOpen = useNavigation(({ tab, stacks }) => stacks[tab].length > 0)
  return (
    <button
      type="button"
      className={styles.search}
      hidden={isOpen}
      aria-label="Search"
      onClick={() => openPage({ page: 'search' })}
    >
      <IconSearch size={26} aria-hidden />
    </button>
  )
}
