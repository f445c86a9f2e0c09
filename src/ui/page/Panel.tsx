import { Activity, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import styles from './Panel.module.css'

interface PanelProps {
  id: string
  /** The id of its tab. */
  tab: string
  isSelected: boolean
  /** Called before it shows, and before it is the one in front. */
  onShow: (panel: HTMLElement) => void
  children: ReactNode
}

/** One of the panels of a `Pager`. Out of sight it keeps its state and does nothing. */
export function Panel({ id, tab, isSelected, onShow, children }: PanelProps) {
  const panel = useRef<HTMLDivElement>(null)
  const [isInSight, setInSight] = useState(isSelected)
  const isAwake = isSelected || isInSight

  // It wakes when its first pixel comes into sight.
  useEffect(() => {
    const element = panel.current
    if (!element) return
    const observer = new IntersectionObserver(
      (entries) => setInSight(entries.at(-1)?.isIntersecting ?? false),
      { root: element.parentElement, rootMargin: '0px -1px' },
    )
    observer.observe(element)
    return () => observer.disconnect()
  }, [])

  useLayoutEffect(() => {
    if (isAwake && panel.current) onShow(panel.current)
  }, [isAwake, isSelected])

  return (
    <div
      ref={panel}
      id={id}
      role="tabpanel"
      aria-labelledby={tab}
      className={styles.panel}
      inert={!isSelected}
      // Out of a list of hundreds of matches without passing each; in a sheet, the key closes that alone.
      onKeyDown={({ key, target, currentTarget }) => {
        const isOwn = (target as Element).closest(`dialog, .${styles.panel}`) === currentTarget
        if (key === 'Escape' && isOwn) document.getElementById(tab)?.focus()
      }}
    >
      <Activity mode={isAwake ? 'visible' : 'hidden'}>{children}</Activity>
    </div>
  )
}
