import {
  Activity,
  memo,
  type ReactNode,
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { keepDrawn } from './keepDrawn'
import { noteLeft, useNavigation } from './navigation'
import styles from './PageStack.module.css'
import type { Tab } from './pages'
import { Surrounding } from './pageTab'
import { type OpenPage, pagesIn } from './wayBack'

interface PageStackProps {
  tab: Tab
  isInFront: boolean
  root: ReactNode
  renderPage: (page: OpenPage) => ReactNode
}

/**
 * A tab's root with the pages opened over it. Only the top one is shown; those below keep their
 * state and scroll position. While a page slides in or out, the one below it can be seen too.
 */
export function PageStack({ tab, isInFront, root, renderPage }: PageStackProps) {
  const stack = pagesIn(useNavigation((state) => state.stacks[tab]))
  const leaving = useNavigation((state) => (state.tab === tab ? state.leaving : null))
  const top = stack.at(-1)
  const [newestSettled, setNewestSettled] = useState(top?.key ?? 0)
  const entering = !!top && top.key > newestSettled

  const motionOf = (page: OpenPage) => {
    if (page === leaving) return 'leaving'
    return page === top && entering ? 'entering' : undefined
  }
  const settle = (page: OpenPage) => {
    if (page === leaving) noteLeft(page.key)
    else setNewestSettled(page.key)
  }
  const layers = [null, ...stack, ...(leaving ? [leaving] : [])]
  const isMoving = entering || !!leaving
  const shownFrom = layers.length - (isMoving ? 2 : 1)

  return (
    <>
      {layers.map((page, index) => (
        <Layer
          key={page?.key ?? 'root'}
          isShown={isInFront && index >= shownFrom}
          isTop={page === (top ?? null)}
          motion={page ? motionOf(page) : undefined}
          onSettled={() => page && settle(page)}
        >
          <Surrounding value={page?.key ?? tab}>
            {page ? <Content page={page} renderPage={renderPage} /> : root}
          </Surrounding>
        </Layer>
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
  isShown: boolean
  isTop: boolean
  motion: 'entering' | 'leaving' | undefined
  onSettled: () => void
  children: ReactNode
}

/**
 * It comes and goes at once, as the browser keeps what it has drawn. What its content does by itself,
 * such as requests, stops and goes on a moment later.
 */
function Layer({ isShown, isTop, motion, onSettled, children }: LayerProps) {
  const isAwake = useDeferredValue(isShown)
  const layer = useRef<HTMLDivElement>(null)
  const lastFocused = useRef<HTMLElement>(null)
  const isSettled = isTop && !motion
  const wasSettled = useRef(isSettled)

  useLayoutEffect(() => (layer.current ? keepDrawn(layer.current) : undefined), [])

  // The keyboard and the screen reader go along: into an opened page, and back to where they were.
  useEffect(() => {
    if (!isAwake) return
    const element = lastFocused.current ?? layer.current
    const isOutOfSight = !!document.activeElement?.closest(`.${styles.away}`)
    const isArriving = isSettled && (!wasSettled.current || isOutOfSight)
    if (isArriving) element?.focus({ preventScroll: true })
    wasSettled.current = isSettled
  }, [isSettled, isAwake])

  useEffect(() => {
    if (!motion) return
    const moves = layer.current?.getAnimations() ?? []
    Promise.allSettled(moves.map(({ finished }) => finished)).then(onSettled)
  }, [motion])

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only notes what has the focus
    <div
      ref={layer}
      className={`${styles.layer} ${isShown ? '' : styles.away} ${motion ? styles[motion] : ''}`}
      tabIndex={-1}
      onFocus={({ target }) => {
        lastFocused.current = target
      }}
    >
      <Activity mode={isAwake ? 'visible' : 'hidden'}>
        <div className={styles.content}>{children}</div>
      </Activity>
    </div>
  )
}
