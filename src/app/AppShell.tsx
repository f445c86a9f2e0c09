import { Activity, useEffect, useRef } from 'react'
import { useNavigation } from '../navigation/navigation'
import { PageStack } from '../navigation/PageStack'
import type { Tab } from '../navigation/pages'
import { ArticleSheet } from '../ui/ArticleSheet'
import { Notice } from '../ui/notice'
import styles from './AppShell.module.css'
import { BottomBar } from './BottomBar'
import { preloadPages, renderPage } from './openedPages'
import { ScreenFrame } from './ScreenFrame'
import { releaseSplash } from './splash'
import { tabTable } from './tabTable'

/** Five tabs over a bottom bar. A tab is built at its first visit and kept from then on. */
export function AppShell() {
  const tab = useNavigation((state) => state.tab)
  const visited = useRef(new Set<Tab>())
  visited.current.add(tab)

  useEffect(() => {
    releaseSplash()
    preloadPages()
  }, [])

  return (
    <div className={styles.shell}>
      <main className={styles.screen}>
        {tabTable
          .filter(({ name }) => visited.current.has(name))
          .map(({ name, Screen }) => (
            <Activity key={name} mode={name === tab ? 'visible' : 'hidden'}>
              <PageStack
                tab={name}
                root={
                  <ScreenFrame>
                    <Screen />
                  </ScreenFrame>
                }
                renderPage={renderPage}
              />
            </Activity>
          ))}
        <Notice />
        <ArticleSheet />
      </main>
      <BottomBar />
    </div>
  )
}
