import { hideStartPicture } from '#/platform/systemSurfaces'

const holdTime = 400

/** Takes the start picture away once the shell stands, which it covers while it is built. */
export function releaseSplash(): void {
  hideStartPicture()
  // Without its styles the app stays covered: the start picture offers another try.
  if (document.documentElement.classList.contains('lost')) return
  const splash = document.getElementById('splash')
  setTimeout(() => {
    splash?.addEventListener('transitionend', () => splash.remove())
    splash?.classList.add('released')
  }, holdTime)
}
