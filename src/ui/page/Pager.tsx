import { type ReactNode, useLayoutEffect, useRef } from 'react'
import styles from './Pager.module.css'
import { Panel } from './Panel'
import { useSteadyHeader } from './steadyHeader'

interface PagerProps {
  /** Links each panel to its tab in the `TabStrip` of the same id. */
  id: string
  panels: { key: string; content: ReactNode }[]
  selected: number
  onSelect: (index: number) => void
}

/** Safari does so since its version 26.2. */
const tellsOfRest = 'onscrollend' in window
/** In milliseconds: a row that hasn't moved for so long is at rest, where the browser doesn't tell. */
const restingTime = 150

/**
 * Panels side by side, which the browser scrolls and snaps. A hand that moves them selects the one
 * that fills most of the view; any other selection makes them slide.
 */
export function Pager({ id, panels, selected, onSelect }: PagerProps) {
  const pager = useRef<HTMLDivElement>(null)
  /** The panel in sight, or the one that a slide leads to. */
  const shown = useRef(selected)
  /** It moves there by itself, and no hand has stopped it. */
  const isSliding = useRef(false)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** The one for which the panels have been put in place. */
  const width = useRef(0)
  const keepHeader = useSteadyHeader(selected)

  useLayoutEffect(() => {
    const row = pager.current
    if (!row || selected === shown.current) return
    const isFar = Math.abs(selected - shown.current) > 1
    shown.current = selected
    // Also a jump counts until it rests: what is left of a slide may carry it beside its aim.
    isSliding.current ||= !isAt(row, selected)
    show(row, selected, isFar ? 'instant' : 'smooth')
  }, [selected])

  // A turned phone moves the panels, and out of sight the browser may forget where they stood.
  useLayoutEffect(() => {
    const row = pager.current
    if (!row) return
    row.dataset.placed = ''
    const observer = new ResizeObserver(() => {
      if (row.clientWidth === width.current) return
      width.current = row.clientWidth
      // Safari has snapped to a place already but not drawn what is there: only a move has it do so.
      row.scrollTo({ left: 0, behavior: 'instant' })
      show(row, shown.current, 'instant')
    })
    observer.observe(row)
    // Out of sight Safari would snap to any of the panels.
    return () => {
      observer.disconnect()
      width.current = 0
      delete row.dataset.placed
    }
  }, [])

  const follow = (row: HTMLElement) => {
    if (isSliding.current) {
      if (tellsOfRest) return
      clearTimeout(resting.current)
      resting.current = setTimeout(() => isSliding.current && settle(row), restingTime)
      return
    }
    // No hand has moved what stands elsewhere in a new width.
    if (!width.current || row.clientWidth !== width.current) return
    const index = Math.round(Math.abs(row.scrollLeft) / width.current)
    if (index === shown.current) return
    shown.current = index
    onSelect(index)
  }
  // A change of layout can throw a slide back, and a jump out of another slide ends a little beside.
  const settle = (row: HTMLElement) => {
    isSliding.current = !isAt(row, shown.current)
    if (isSliding.current) show(row, shown.current, 'smooth')
  }
  const takeOver = (row: HTMLElement) => {
    if (!isSliding.current) return
    isSliding.current = false
    follow(row)
  }

  return (
    <div
      ref={pager}
      className={styles.pager}
      // Firefox has keys stop at all that scrolls; between panels they go by the tabs.
      tabIndex={-1}
      onTouchStart={({ currentTarget }) => takeOver(currentTarget)}
      onWheel={({ currentTarget, deltaX }) => deltaX && takeOver(currentTarget)}
      onScroll={({ currentTarget }) => follow(currentTarget)}
      onScrollEnd={({ currentTarget }) => settle(currentTarget)}
    >
      {panels.map(({ key, content }, index) => (
        <Panel
          key={key}
          id={`${id}-panel-${index}`}
          tab={`${id}-tab-${index}`}
          isSelected={index === selected}
          onShow={keepHeader}
        >
          {content}
        </Panel>
      ))}
    </div>
  )
}

/** How far the row is scrolled when a panel fills its view. */
const placeOf = (row: HTMLElement, index: number) =>
  (row.children[index] as HTMLElement | undefined)?.offsetLeft ?? 0

const isAt = (row: HTMLElement, index: number) => Math.abs(row.scrollLeft - placeOf(row, index)) < 1

const show = (row: HTMLElement, index: number, behavior: ScrollBehavior) =>
  row.scrollTo({ left: placeOf(row, index), behavior })
