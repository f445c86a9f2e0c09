import { type ReactNode, useId } from 'react'
import { Pager } from './Pager'
import styles from './SwipeTabs.module.css'
import { TabStrip } from './TabStrip'

export interface SwipeTab {
  key: string
  label: ReactNode
  content: ReactNode
}

interface SwipeTabsProps {
  tabs: SwipeTab[]
  /** The name of the tab list for those who hear it. */
  name: string
  selected: number
  onSelect: (index: number) => void
  /** Stands at the end of the tab strip. */
  tools?: ReactNode
  /**
   * Stands over the tab strip and shrinks from the height `--head` to `--shrunk-head` as the panel
   * in sight scrolls.
   */
  header?: ReactNode
}

/** Tabs whose panels lie side by side: a tap on a tab or a swipe goes from one to the next. */
export function SwipeTabs({ tabs, name, selected, onSelect, tools, header }: SwipeTabsProps) {
  const id = useId()
  return (
    <div className={`${styles.tabs} ${header ? styles.under : ''}`}>
      <div className={styles.head}>
        {header}
        <div className={styles.bar}>
          <TabStrip id={id} name={name} tabs={tabs} selected={selected} onSelect={onSelect} />
          {tools}
        </div>
      </div>
      <Pager id={id} panels={tabs} selected={selected} onSelect={onSelect} />
    </div>
  )
}
