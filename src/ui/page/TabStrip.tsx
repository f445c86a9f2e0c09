import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import styles from './TabStrip.module.css'

interface TabStripProps {
  /** Links each tab to its panel in the `Pager` of the same id. */
  id: string
  /** For those who hear it. */
  name: string
  tabs: { key: string; label: ReactNode }[]
  selected: number
  onSelect: (index: number) => void
}

/** A row of tabs that keeps the selected one in its middle, as far as it can. */
export function TabStrip({ id, name, tabs, selected, onSelect }: TabStripProps) {
  const strip = useRef<HTMLDivElement>(null)

  const showSelected = useEffectEvent((behavior: ScrollBehavior) => {
    const row = strip.current
    const tab = row?.children[selected]
    if (!row || !(tab instanceof HTMLElement)) return
    row.scrollTo({ left: tab.offsetLeft - (row.clientWidth - tab.clientWidth) / 2, behavior })
  })

  useLayoutEffect(() => {
    const row = strip.current
    if (!row) return
    row.dataset.placed = ''
    const showAtOnce = () => showSelected('instant')
    if (selected) showAtOnce()
    // The font comes late and moves the tabs. Safari has no event for that.
    document.fonts.ready.then(showAtOnce)
    // A turned phone has another middle. What stands beside the strip may move its edge by a hair.
    let width = 0
    const observer = new ResizeObserver(() => {
      if (row.clientWidth === width) return
      width = row.clientWidth
      showAtOnce()
    })
    observer.observe(row)
    return () => observer.disconnect()
  }, [])

  useEffect(() => showSelected('smooth'), [selected])

  return (
    <div ref={strip} className={styles.strip} role="tablist" aria-label={name}>
      {tabs.map(({ key, label }, index) => (
        <button
          key={key}
          id={`${id}-tab-${index}`}
          type="button"
          role="tab"
          className={styles.tab}
          aria-selected={index === selected}
          aria-controls={`${id}-panel-${index}`}
          tabIndex={index === selected ? 0 : -1}
          onClick={() => onSelect(index)}
          onKeyDown={(event) => {
            const next = neighbour(event, index, tabs.length)
            if (next === null) return
            event.preventDefault()
            onSelect(next)
            strip.current?.querySelectorAll('button')[next]?.focus()
          }}
        >
          {label}
        </button>
      ))}
    </div>
  )
}

/** The tab that an arrow key leads to; the arrows follow the direction of reading. */
function neighbour(event: React.KeyboardEvent, index: number, count: number): number | null {
  const forward =
    getComputedStyle(event.currentTarget).direction === 'rtl' ? 'ArrowLeft' : 'ArrowRight'
  if (event.key === 'Home') return 0
  if (event.key === 'End') return count - 1
  if (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight') return null
  const next = index + (event.key === forward ? 1 : -1)
  return next >= 0 && next < count ? next : null
}
