import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { PullToRefresh } from './PullToRefresh'
import styles from './Scroller.module.css'

interface ScrollerProps {
  children: ReactNode
  /** Pulling the top down asks for everything anew; the sign stays until this is done. */
  onRefresh?: () => Promise<unknown>
  className?: string | undefined
}

/**
 * What scrolls up and down on a screen. It stands where it stood when its screen comes back
 * into sight, and ends with room for what floats over its foot.
 */
export function Scroller({ children, onRefresh, className = '' }: ScrollerProps) {
  const scroller = useRef<HTMLDivElement>(null)
  const offset = useRef(0)

  useLayoutEffect(() => {
    const element = scroller.current
    if (element) element.scrollTop = offset.current
  }, [])

  return (
    <div
      ref={scroller}
      data-scroller
      className={`${styles.scroller} ${className}`}
      onScroll={({ currentTarget }) => {
        // An element that is taken out of sight reports 0; that is not where the user left it.
        if (currentTarget.clientHeight) offset.current = currentTarget.scrollTop
      }}
    >
      {onRefresh && <PullToRefresh scroller={scroller} onRefresh={onRefresh} />}
      {children}
    </div>
  )
}
