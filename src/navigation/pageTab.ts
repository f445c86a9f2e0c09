import { createContext, useContext, useState } from 'react'
import { whenIdle } from '#/platform/whenIdle'
import { keepPageTab, useNavigation } from './navigation'
import { type Tab, tabs } from './pages'

/** The page in which a component stands, by its key, or the tab at whose root it stands. */
export const Surrounding = createContext<number | Tab>(tabs[0])

/** Which of its tabs a page shows: the first, after a reload the one that was open. */
export function usePageTab(count: number) {
  const place = useContext(Surrounding)
  const [selected, select] = useState(() =>
    Math.min(useNavigation.getState().pageTabs[place] ?? 0, count - 1),
  )
  const open = (index: number) => {
    select(index)
    // The tab has come first: a browser takes its time to note something in its history.
    whenIdle(() => keepPageTab(place, index), { timeout: 500 })
  }
  return [selected, open] as const
}
