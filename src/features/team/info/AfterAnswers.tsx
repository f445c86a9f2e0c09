import { useIsFetching } from '@tanstack/react-query'
import { type ReactNode, useEffect, useState } from 'react'

/** In milliseconds. */
const patience = 4000

/**
 * What one has to scroll to. It leaves the line and the processor to what stands above it, until that
 * has its answers, somebody scrolls, or it takes too long.
 */
export function AfterAnswers({ children }: { children: ReactNode }) {
  const [isThere, setThere] = useState(false)
  const isWaiting = useIsFetching() > 0
  useEffect(() => {
    if (isThere) return
    const show = () => setThere(true)
    // Strips in it scroll by themselves, such as that of the matches to the next one.
    const follow = ({ target }: Event) =>
      target instanceof Element && target.matches('[data-scroller]') && show()
    const timer = setTimeout(show, isWaiting ? patience : 0)
    addEventListener('scroll', follow, { capture: true })
    return () => {
      clearTimeout(timer)
      removeEventListener('scroll', follow, { capture: true })
    }
  }, [isWaiting, isThere])
  return isThere && children
}
