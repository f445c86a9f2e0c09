import {
  Activity,
  type ReactNode,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import styles from './SwipeTabs.module.css'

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

/**
 * Tabs whose panels lie side by side: a tap on a tab or a swipe goes from one to the next.
 * The browser scrolls and snaps; a panel out of sight keeps its state and does nothing.
 */
export function SwipeTabs({ tabs, name, selected, onSelect, tools, header }: SwipeTabsProps) {
  const id = useId()
  const strip = useRef<HTMLDivElement>(null)
  const pager = useRef<HTMLDivElement>(null)
  const shown = useRef(selected)
  /** Where a tap leads to, as long as the panels are on their way there. */
  const target = useRef<number>(null)
  const [inSight, setInSight] = useState<ReadonlySet<number>>(() => new Set([selected]))

  // The tab of the panel that fills most of the view is selected, also in the middle of a swipe.
  useEffect(() => {
    const element = pager.current
    if (!element) return
    let rest: ReturnType<typeof setTimeout>
    const follow = ({ type }: Pick<Event, 'type'>) => {
      clearTimeout(rest)
      if (!element.clientWidth) return
      const index = Math.round(Math.abs(element.scrollLeft) / element.clientWidth)
      // The end of an earlier slide calls off no tap that has come since; a finger does.
      if (type === 'scrollend' && target.current !== null && index !== target.current) {
        rest = setTimeout(() => {
          target.current = null
          follow({ type })
        }, 300)
        return
      }
      if (index === target.current || type === 'scrollend') target.current = null
      // A jump out of a running slide can end a little beside its panel.
      if (type === 'scrollend') showPanel(element, index, 'instant')
      if (index === shown.current || target.current !== null) return
      shown.current = index
      onSelect(index)
    }
    element.addEventListener('scroll', follow)
    element.addEventListener('scrollend', follow)
    return () => {
      clearTimeout(rest)
      element.removeEventListener('scroll', follow)
      element.removeEventListener('scrollend', follow)
    }
  }, [onSelect])

  // A panel wakes when its first pixel comes into sight.
  useEffect(() => {
    const root = pager.current
    if (!root) return
    const observer = new IntersectionObserver(
      (entries) =>
        setInSight((before) => {
          const now = new Set(before)
          for (const { target, isIntersecting } of entries) {
            const index = [...root.children].indexOf(target)
            if (isIntersecting) now.add(index)
            else now.delete(index)
          }
          return now
        }),
      { root, rootMargin: '0px -1px' },
    )
    for (const panel of root.children) observer.observe(panel)
    return () => observer.disconnect()
  }, [])

  const isFirst = useRef(true)

  // A header that is shrunk stays so on the way to the next panel, and the other way round.
  useLayoutEffect(() => {
    if (header && !isFirst.current) alignScrollers(pager.current, selected)
  }, [inSight])

  useLayoutEffect(() => {
    const element = pager.current
    if (!element) return
    // What has just been made stands where it should.
    if (isFirst.current && !selected) {
      isFirst.current = false
      return
    }
    if (header) alignScrollers(element, shown.current)
    const far = Math.abs(selected - shown.current) > 1
    const behavior = isFirst.current || far ? 'instant' : 'smooth'
    if (isFirst.current || selected !== shown.current) {
      target.current = selected
      showPanel(element, selected, behavior)
    }
    isFirst.current = false
    shown.current = selected
    showTab(strip.current, selected, behavior)
  }, [selected])

  // The font comes late and moves the tabs; the selected one stays in sight.
  useEffect(() => {
    const show = () => showTab(strip.current, shown.current, 'instant')
    document.fonts.addEventListener('loadingdone', show)
    return () => document.fonts.removeEventListener('loadingdone', show)
  }, [])

  // Out of sight the browser may forget where the panels stood.
  useLayoutEffect(
    () => () => {
      isFirst.current = true
    },
    [],
  )

  return (
    <div className={`${styles.tabs} ${header ? styles.under : ''}`}>
      <div className={styles.head}>
        {header}
        <div className={styles.bar}>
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
          {tools}
        </div>
      </div>
      <div ref={pager} className={styles.pager}>
        {tabs.map(({ key, content }, index) => (
          <div
            key={key}
            id={`${id}-panel-${index}`}
            role="tabpanel"
            aria-labelledby={`${id}-tab-${index}`}
            className={styles.panel}
            inert={index !== selected}
          >
            <Activity mode={inSight.has(index) || index === selected ? 'visible' : 'hidden'}>
              {content}
            </Activity>
          </div>
        ))}
      </div>
    </div>
  )
}

/** Scrolls all panels to where the header is as it is over one of them; a deeper one stays there. */
function alignScrollers(pager: HTMLElement | null, index: number) {
  const scrollers = [...(pager?.children ?? [])].map((panel) =>
    panel.querySelector('[data-scroller]'),
  )
  const leader = scrollers[index]
  if (!leader) return
  const { paddingTop, scrollPaddingTop } = getComputedStyle(leader)
  const shrinkLength = Number.parseFloat(paddingTop) - Number.parseFloat(scrollPaddingTop)
  const shrunk = Math.min(leader.scrollTop, shrinkLength)
  for (const scroller of scrollers) {
    if (scroller && scroller !== leader && scroller.scrollTop <= shrinkLength) {
      scroller.scrollTop = shrunk
    }
  }
}

function showPanel(pager: HTMLElement, index: number, behavior: ScrollBehavior) {
  const panel = pager.children[index]
  if (panel instanceof HTMLElement) pager.scrollTo({ left: panel.offsetLeft, behavior })
}

function showTab(strip: HTMLElement | null, index: number, behavior: ScrollBehavior) {
  const tab = strip?.children[index]
  if (!strip || !(tab instanceof HTMLElement)) return
  strip.scrollTo({ left: tab.offsetLeft - (strip.clientWidth - tab.clientWidth) / 2, behavior })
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
