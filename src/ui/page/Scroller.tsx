import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { useGoToTop } from '#/navigation/goToTop'
import { PullToRefresh } from './PullToRefresh'
import styles from './Scroller.module.css'

interface ScrollerProps {
  children: ReactNode
  /** Pulling the top down asks for everything anew; the sign stays until this is done. */
  onRefresh?: () => Promise<unknown>
}

/**
 * What scrolls up and down on a screen. It stands where it stood when its screen comes back
 * into sight, and ends with room for what floats over its foot.
 */
export function Scroller({ children, onRefresh }: ScrollerProps) {
  const scroller = useRef<HTMLDivElement>(null)
  const offset = useRef(0)

  useLayoutEffect(() => {
    const element = scroller.current
    if (!element) return
    if (offset.current) element.scrollTop = offset.current
    return () => {
      offset.current = element.scrollTop
    }
  }, [])

  useGoToTop(() => {
    const element = scroller.current
    // A list that grows for years at its top goes back to where it opened, by itself.
    if (element?.querySelector('[data-own-top]')) return
    element?.scrollTo({ top: 0, behavior: 'smooth' })
  })

  return (
    <div ref={scroller} data-scroller tabIndex={-1} className={styles.scroller}>
      {onRefresh && <PullToRefresh scroller={scroller} onRefresh={onRefresh} />}
      {children}
    </div>
  )
}
