/** What browsers leave undone for those who go through the app by keys. */
export function followKeyboard(): void {
  let focused: Element
  // It moves with what stands around it.
  const place = document.createRange()
  const removals = new MutationObserver(() => {
    if (focused.isConnected) return
    removals.disconnect()
    if (document.activeElement === document.body) focusNear(place)
  })

  addEventListener('focusin', ({ target }) => {
    if (!(target instanceof Element) || !target.matches(':focus-visible')) return
    focused = target
    place.selectNode(target)
    removals.observe(document.body, { childList: true, subtree: true })
    showWhole(target)
  })
  addEventListener('pointerdown', () => removals.disconnect())
}

/** The neighbour of what has gone takes the focus, which would fall back to the very beginning. */
function focusNear(place: Range): void {
  const isAfter = (thing: Element) => place.comparePoint(thing, 0) > 0
  let around: Node | null = place.startContainer
  for (; around instanceof Element; around = around.parentNode) {
    const things = [...around.querySelectorAll<HTMLElement>('a, button, input, select')].filter(
      ({ tabIndex }) => tabIndex >= 0,
    )
    const before = things.filter((thing) => !isAfter(thing)).reverse()
    if ([...things.filter(isAfter), ...before].some(takesFocus)) return
  }
}

/** What is out of sight or locked takes none. */
function takesFocus(thing: HTMLElement): boolean {
  thing.focus()
  return document.activeElement === thing
}

/** A browser leaves a tile in a strip as it is when it only peeps into sight. */
function showWhole(tile: Element): void {
  let strip = tile.parentElement
  while (strip && getComputedStyle(strip).overflowX !== 'auto') strip = strip.parentElement
  // The panels of a page and their tabs have a place of their own.
  if (!strip || strip.querySelector(':scope > [role^=tab]')) return
  const { left, right } = tile.getBoundingClientRect()
  const sight = strip.getBoundingClientRect()
  strip.scrollLeft += Math.min(0, left - sight.left) || Math.max(0, right - sight.right)
}
