import { useEffect, useRef, useState } from 'react'
import { useNavigation } from '#/navigation/navigation'
import { PageStack } from '#/navigation/PageStack'
import type { Tab } from '#/navigation/pages'
import { ArticleSheet } from '#/ui/ArticleSheet'
import { Notice } from '#/ui/notice'
import styles from './AppShell.module.css'
import { BottomBar } from './BottomBar'
import { OfflineBar } from './OfflineBar'
import { renderPage } from './openedPages'
import { preloadScreens } from './preloadScreens'
import { ScreenFrame } from './ScreenFrame'
import { tabTable } from './tabTable'
import { WindowTitle } from './WindowTitle'

/** Made once: a change of the tab draws none of them again. */
const roots = tabTable.map(({ name, Screen }) => ({
  name,
  root: (
    <ScreenFrame>
      <Screen />
    </ScreenFrame>
  ),
}))

/**
 * Five tabs over a bottom bar. A tab is built while nobody waits for it, at the latest at its first
 * visit, and kept from then on.
 */
export function AppShell() {
  const tab = useNavigation((state) => state.tab)
  const visited = useRef(new Set<Tab>())
  visited.current.add(tab)

  const [isPrepared, setPrepared] = useState(false)

  useEffect(() => {
    preloadScreens().then(() => setPrepared(true))
  }, [])

  return (
    <div className={styles.shell}>
      <main className={styles.screen}>
        {roots
          .filter(({ name }) => isPrepared || visited.current.has(name))
          .map(({ name, root }) => (
            <PageStack
              key={name}
              tab={name}
              isInFront={name === tab}
              root={root}
              renderPage={renderPage}
            />
          ))}
        <Notice />
        <ArticleSheet />
      </main>
      <div className={styles.foot}>
        <OfflineBar />
        <BottomBar />
      </div>
      <WindowTitle />
    </div>
  )
}
