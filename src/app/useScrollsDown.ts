import { useEffect, useState } from 'react'

/** A finger that rests is never quite still. */
const smallestMove = 8

const tops = new WeakMap<Element, number>()

/** Whether the last that was scrolled went down. A new `place` begins at rest. */
export function useScrollsDown(place: string): boolean {
  const [isDown, setDown] = useState(false)

  useEffect(() => {
    setDown(false)
    const follow = ({ target }: Event) => {
      if (!(target instanceof Element) || !target.matches('[data-scroller]')) return
      const top = Math.max(0, target.scrollTop)
      const way = top - (tops.get(target) ?? 0)
      if (top && Math.abs(way) < smallestMove) return
      tops.set(target, top)
      setDown(way > 0)
    }
    document.addEventListener('scroll', follow, { capture: true, passive: true })
    return () => document.removeEventListener('scroll', follow, { capture: true })
  }, [place])

  return isDown
}
