import { type ReactNode, useContext, useDeferredValue, useEffect } from 'react'
import { subjectName } from '#/l10n/translated'
import { namePage } from '#/navigation/navigation'
import type { Page } from '#/navigation/pages'
import { Surrounding, usePageTab } from '#/navigation/pageTab'
import { Scroller } from './Scroller'
import { type SwipeTab, SwipeTabs } from './SwipeTabs'
import styles from './TabbedPage.module.css'

interface TabbedPageProps {
  /** What the page is about. */
  page: Extract<Page, { id: number }>['page']
  id: number
  name: string
  /** Stands over the tabs and shrinks while the page scrolls; see `EntityHeader`. */
  header: ReactNode
  tabs: SwipeTab[]
  /** Asks for everything on the page anew. */
  onRefresh: () => Promise<unknown>
  /** The labels of the tabs and the headings are in capitals. */
  isLoud?: boolean
}

/** A page under a header that shrinks; each of its tabs scrolls and refreshes by itself. */
export function TabbedPage(props: TabbedPageProps) {
  const { page, id, name, header, tabs, onRefresh, isLoud } = props
  const [selected, select] = usePageTab(tabs.length)
  const isRoot = typeof useContext(Surrounding) === 'string'
  // The header of an opened page stands at once after the tap, the rest follows.
  const isThere = useDeferredValue(true, isRoot)

  useEffect(() => namePage({ page, id, name }), [page, id, name])

  return (
    <div className={`${styles.page} ${isLoud ? styles.loud : ''}`}>
      <SwipeTabs
        header={header}
        name={subjectName(page, name)}
        selected={selected}
        onSelect={select}
        tabs={tabs.map(({ content, ...tab }) => ({
          ...tab,
          content: <Scroller onRefresh={onRefresh}>{isThere && content}</Scroller>,
        }))}
      />
    </div>
  )
}
