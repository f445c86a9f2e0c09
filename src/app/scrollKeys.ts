const scrollKeys = /^(ArrowUp|ArrowDown|PageUp|PageDown|Home|End| )$/

/**
 * A browser scrolls only what the focus is in. Elsewhere, such as on a tab or on a page that has just
 * opened, these keys go to what is read in the middle of the window.
 */
export function followScrollKeys(): void {
  addEventListener('keydown', ({ key, target, defaultPrevented }) => {
    if (!scrollKeys.test(key) || defaultPrevented || !(target instanceof Element)) return
    if (target.closest('input, dialog, [data-scroller]')) return
    if (key === ' ' && target.matches('button, [role]')) return
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    middle?.closest<HTMLElement>('[data-scroller]')?.focus({ preventScroll: true })
  })
}
