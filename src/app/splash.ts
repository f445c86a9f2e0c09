import { hideStartPicture } from '../platform/systemSurfaces'

const holdTime = 400

/** Takes the start picture away once the shell stands; a second call does nothing. */
export function releaseSplash(): void {
  const splash = document.getElementById('splash')
  if (!splash || splash.dataset.released) return
  splash.dataset.released = 'true'
  hideStartPicture()
  setTimeout(() => {
    splash.addEventListener('transitionend', () => splash.remove())
    splash.classList.add('released')
  }, holdTime)
}
