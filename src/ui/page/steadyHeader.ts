import { useLayoutEffect, useRef } from 'react'

/**
 * The header over a row of panels is as far shrunk as the selected one is scrolled. A panel that
 * comes into sight takes that over, so that the header keeps still on the way there.
 */
export function useSteadyHeader(selected: number): (panel: HTMLElement) => void {
  const leader = useRef(selected)
  useLayoutEffect(() => {
    leader.current = selected
    // Safari 26 often leaves what follows the scrolling paused when another panel takes over.
    for (const move of document.getAnimations()) {
      if (move.playState === 'paused' && move.timeline !== document.timeline) move.play()
    }
  }, [selected])
  return (panel) => {
    const leading = panel.parentElement?.children[leader.current]
    if (leading && leading !== panel) alignScrollers(leading, panel)
  }
}

/** One that is scrolled deeper than the header shrinks stays there. */
function alignScrollers(leading: Element, panel: Element) {
  const leader = leading.querySelector('[data-scroller]')
  const scroller = panel.querySelector('[data-scroller]')
  if (!leader || !scroller) return
  const { paddingTop, scrollPaddingTop } = getComputedStyle(leader)
  const shrinkLength = Number.parseFloat(paddingTop) - Number.parseFloat(scrollPaddingTop)
  if (scroller.scrollTop <= shrinkLength) {
    scroller.scrollTop = Math.min(leader.scrollTop, shrinkLength)
  }
}
