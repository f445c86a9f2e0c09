import { onlineManager } from '@tanstack/react-query'
import { whenIdle } from '#/platform/whenIdle'

/** How many pictures are on their way at once. */
const atOnce = 6
/** How far outside the window a picture is fetched already. */
const margin = '400px'

const addresses = new WeakMap<Element, string>()
const waiting = new Set<HTMLImageElement>()
const missing = new Set<HTMLImageElement>()
const shownBefore = new Set<string>()
let underWay = 0

const observer = new IntersectionObserver(
  (entries) => {
    for (const { target, isIntersecting } of entries) {
      if (isIntersecting) waiting.add(target as HTMLImageElement)
      else waiting.delete(target as HTMLImageElement)
    }
    loadWhenIdle()
  },
  { rootMargin: margin },
)

onlineManager.subscribe((isOnline) => {
  if (!isOnline) return
  for (const image of missing) observer.observe(image)
  missing.clear()
})

/** While the app starts, no moment is free for seconds. */
const startTime = 5000

const loadWhenIdle = () =>
  whenIdle(loadNext, { timeout: performance.now() < startTime ? 100 : 1000 })

function loadNext(): void {
  for (const image of waiting) {
    if (underWay >= atOnce) return
    const address = addresses.get(image)
    forget(image)
    if (!address) continue
    underWay += 1
    const ended = ({ type }: Event) => {
      image.removeEventListener('load', ended)
      image.removeEventListener('error', ended)
      if (type === 'error') missing.add(image)
      underWay -= 1
      loadWhenIdle()
    }
    image.addEventListener('load', ended)
    image.addEventListener('error', ended)
    image.src = address
  }
}

function forget(image: HTMLImageElement): void {
  waiting.delete(image)
  missing.delete(image)
  observer.unobserve(image)
}

/**
 * Fetches a picture when it is near the window, a few at a time and in free moments: a long list
 * can be flung through without a frame lost to pictures that nobody gets to see.
 * Returns a function that calls it off.
 */
export function loadPicture(image: HTMLImageElement, address: string): () => void {
  if (shownBefore.has(address)) {
    // A picture that comes back into sight would load and decode anew.
    if (image.getAttribute('src') !== address) image.src = address
    return () => {}
  }
  addresses.set(image, address)
  observer.observe(image)
  return () => forget(image)
}

export const noteShown = (address: string) => shownBefore.add(address)
