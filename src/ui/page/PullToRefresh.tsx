import { IconRefresh } from '@tabler/icons-react'
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import styles from './PullToRefresh.module.css'

interface PullToRefreshProps {
  scroller: RefObject<HTMLElement | null>
  onRefresh: () => Promise<unknown>
}

/** How far the sign comes down, and how far the finger has to go for it. */
const travel = 40
const pullOfFinger = 2.5

/** A sign that follows the finger from the top edge; let go far enough down, it refreshes. */
export function PullToRefresh({ scroller, onRefresh }: PullToRefreshProps) {
  const sign = useRef<HTMLDivElement>(null)
  const [isBusy, setBusy] = useState(false)

  const refresh = useEffectEvent(() => {
    if (isBusy) return
    setBusy(true)
    onRefresh().finally(() => setBusy(false))
  })

  // What arrives while a finger is down must not take its pull away: this depends on nothing else.
  useEffect(() => {
    const element = scroller.current
    if (!element) return
    const ending = new AbortController()
    const { signal } = ending
    let start: Touch | null = null
    let pulled = 0

    const show = (distance: number) => {
      pulled = distance
      sign.current?.style.setProperty('--pulled', `${distance}`)
    }
    element.addEventListener(
      'touchstart',
      ({ touches }) => {
        start = element.scrollTop <= 0 && touches.length === 1 ? (touches[0] ?? null) : null
      },
      { signal, passive: true },
    )
    element.addEventListener(
      'touchmove',
      ({ touches: [touch] }) => {
        if (!start || !touch) return
        const down = touch.clientY - start.clientY
        const isSwipe = !pulled && Math.abs(touch.clientX - start.clientX) > Math.abs(down)
        if (isSwipe || element.scrollTop > 0) start = null
        show(start ? Math.min(1, Math.max(0, down / (travel * pullOfFinger))) : 0)
      },
      { signal, passive: true },
    )
    const letGo = () => {
      if (pulled === 1) refresh()
      show(0)
    }
    element.addEventListener('touchend', letGo, { signal })
    element.addEventListener('touchcancel', () => show(0), { signal })
    return () => ending.abort()
  }, [scroller])

  return (
    <div className={styles.place} aria-hidden>
      <div ref={sign} className={`${styles.sign} ${isBusy ? styles.busy : ''}`}>
        <IconRefresh size={20} />
      </div>
    </div>
  )
}
