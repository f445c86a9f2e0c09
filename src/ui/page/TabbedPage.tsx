import { type ReactNode, useState } from 'react'
import { Scroller } from './Scroller'
import { type SwipeTab, SwipeTabs } from './SwipeTabs'
import styles from './TabbedPage.module.css'

interface TabbedPageProps {
  /** What the page is about, for those who hear it. */
  name: string
  /** Stands over the tabs and shrinks while the page scrolls; see `EntityHeader`. */
  header: ReactNode
  tabs: SwipeTab[]
  /** Asks for everything on the page anew. */
  onRefresh: () => Promise<unknown>
  /** The labels of the tabs are in capitals. */
  isLoud?: boolean
}

/** A page under a header that shrinks; each of its tabs scrolls and refreshes by itself. */
export function TabbedPage({ name, header, tabs, onRefresh, isLoud }: TabbedPageProps) {
  const [selected, setSelected] = useState(0)
  return (
    <div className={`${styles.page} ${isLoud ? styles.loud : ''}`}>
      <SwipeTabs
        header={header}
        name={name}
        selected={selected}
        onSelect={setSelected}
        tabs={tabs.map(({ content, ...tab }) => ({
          ...tab,
          content: <Scroller onRefresh={onRefresh}>{content}</Scroller>,
        }))}
      />
    </div>
  )
}
