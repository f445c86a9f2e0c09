import { whenIdle } from '#/platform/whenIdle'

/**
 * An Activity hides with "display: none", after which the browser has to draw all of it anew. A layer
 * hides its content by itself, so that this is taken back at once, before it has an effect.
 */
export function keepDrawn(layer: HTMLElement) {
  // Elsewhere keys and screen readers would still find what is out of sight.
  if (!CSS.supports('content-visibility', 'hidden')) return
  const observer = new MutationObserver(show)
  function show(changes: MutationRecord[]) {
    const content = layer.firstElementChild
    if (!(content instanceof HTMLElement)) return
    content.style.removeProperty('display')
    observer.observe(content, { attributeFilter: ['style'] })
    // Whoever asks for a size has the browser lay out what it would leave for the first look.
    const isNew = changes.some(({ type }) => type === 'childList')
    if (isNew) whenIdle(() => content.firstElementChild?.getBoundingClientRect())
  }
  // What is built out of sight comes later than its layer.
  observer.observe(layer, { childList: true })
  show([])
  return () => observer.disconnect()
}
