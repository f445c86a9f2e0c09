let isAsked = false

/** Asks the browser, once, not to clear what the app keeps on the device when room runs short. */
export function keepData(): void {
  if (isAsked) return
  isAsked = true
  navigator.storage?.persist().catch(console.debug)
}
