import { useEffect, useEffectEvent } from 'react'

const listeners = new Set<() => void>()

const tellAll = () => {
  for (const listener of listeners) listener()
}

/** Brings the screen in sight back to what it showed at first. */
export function goToTop(): void {
  tellAll()
  // What comes into sight by this has kept its place, and is told as well.
  requestAnimationFrame(tellAll)
}

export function useGoToTop(onGoToTop: () => void): void {
  const listener = useEffectEvent(onGoToTop)
  useEffect(() => {
    const listen = () => listener()
    listeners.add(listen)
    return () => {
      listeners.delete(listen)
    }
  }, [])
}
