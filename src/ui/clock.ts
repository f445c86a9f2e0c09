import { useSyncExternalStore } from 'react'

const listeners = new Set<() => void>()
let timer: ReturnType<typeof setInterval> | undefined

function tick() {
  for (const each of listeners) each()
}

// A phone that has slept shows the right time at once.
document.addEventListener('visibilitychange', tick)

function subscribe(listener: () => void) {
  listeners.add(listener)
  timer ??= setInterval(tick, 1000)
  return () => {
    listeners.delete(listener)
    if (listeners.size) return
    clearInterval(timer)
    timer = undefined
  }
}

/** Tells one time zone from another by its winter and its summer. */
const timeZone = () => [0, 6].map((month) => new Date(2026, month).getTimezoneOffset()).join(' ')

/** As a part of the root element's `key` it draws every date and time again for a traveller. */
export const useTimeZone = () => useClock(timeZone)

/**
 * What `read` makes of the present moment. One timer serves all who look at the clock,
 * and an element is drawn again only when its own answer (a text or a number) has changed.
 */
export function useClock<T extends string | number | boolean>(read: (now: number) => T): T {
  return useSyncExternalStore(subscribe, () => read(Date.now()))
}
