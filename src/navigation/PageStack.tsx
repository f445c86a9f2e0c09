import { Activity, memo, type ReactNode, useEffect, useRef, useState } from 'react'
import { hasLeft, type OpenPage, useNavigation } from './navigation'
import styles from './PageStack.module.css'
import type { Tab } from './pages'

interface PageStackProps {
  tab: Tab
  root: ReactNode
  renderPage: (page: OpenPage) => ReactNode
}

/**
 * A tab's root with the pages opened over it. Only the top one is shown; those below keep their
 * state and scroll position. While a page slides in or out, the one below it can be seen too.
 */
export function PageStack({ tab, root, renderPage }: PageStackProps) {
  const stack = useNavigation((state) => state.stacks[tab])
  const leaving = useNavigation((state) => (state.tab === tab ? state.leaving : null))
  const top = stack.at(-1)
  const [newestSettled, setNewestSettled] = useState(top?.key ?? 0)
  const entering = !!top && top.key > newestSettled

  const motionOf = (page: OpenPage) => {
    if (page === leaving) return 'leaving'
    return page === top && entering ? 'entering' : undefined
  }
  const settle = (page: OpenPage) => {
    if (page === leaving) hasLeft(page.key)
    else setNewestSettled(page.key)
  }
  const layers = [null, ...stack, ...(leaving ? [leaving] : [])]
  const isMoving = entering || !!leaving
  const shownFrom = layers.length - (isMoving ? 2 : 1)

  return (
    <>
      {layers.map((page, index) => (
        <Activity key={page?.key ?? 'root'} mode={index >= shownFrom ? 'visible' : 'hidden'}>
          <Layer
            isTop={page === (top ?? null)}
            motion={page ? motionOf(page) : undefined}
            onSettled={() => page && settle(page)}
          >
            {page ? <Content page={page} renderPage={renderPage} /> : root}
          </Layer>
        </Activity>
      ))}
      {isMoving && <div className={styles.shield} />}
    </>
  )
}

/** A page is drawn again when it changes itself, not when others come or go over it. */
const Content = memo(
  ({ page, renderPage }: Pick<PageStackProps, 'renderPage'> & { page: OpenPage }) =>
    renderPage(page),
)

interface LayerProps {
  isTop: boolean
  motion: 'entering' | 'leaving' | undefined
  onSettled: () => void
  children: ReactNode
}

function Layer({ isTop, motion, onSettled, children }: LayerProps) {
  const layer = useRef<HTMLDivElement>(null)
  const lastFocused = useRef<HTMLElement>(null)
  const covered = useRef(false)

  // The keyboard and the screen reader go along: into an opened page, and back to where they were.
  useEffect(() => {
    if (isTop && motion === 'entering') {
      if (!layer.current?.matches(':focus-within')) layer.current?.focus({ preventScroll: true })
    } else if (isTop && covered.current) lastFocused.current?.focus({ preventScroll: true })
    covered.current = !isTop
  }, [isTop, motion])

  useEffect(() => {
    if (!motion) return
    const moves = layer.current?.getAnimations() ?? []
    Promise.allSettled(moves.map(({ finished }) => finished)).then(onSettled)
  }, [motion])

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only notes what has the focus
    <div
      ref={layer}
      className={`${styles.layer} ${motion ? styles[motion] : ''}`}
      tabIndex={-1}
      inert={!isTop}
      onFocus={({ target }) => {
        lastFocused.current = target
      }}
    >
      {children}
    </div>
  )
}
