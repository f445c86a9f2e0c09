/**
 * An Activity hides with "display: none", after which the browser has to draw all of it anew. A layer
 * hides its content by itself, so that this is taken back at once, before it has an effect.
 */
export function keepDrawn(layer: HTMLElement) {
  // Elsewhere keys and screen readers would still find what is out of sight.
  if (!CSS.supports('content-visibility', 'hidden')) return
  const observer = new MutationObserver(show)
  function show() {
    const content = layer.firstElementChild
    if (!(content instanceof HTMLElement)) return
    content.style.removeProperty('display')
    observer.observe(content, { attributeFilter: ['style'] })
  }
  // What is built out of sight comes later than its layer.
  observer.observe(layer, { childList: true })
  show()
  return () => observer.disconnect()
}
