import address from '../serviceWorker?worker&url'

/** Has the browser keep the app on the device. What the first screen loads goes first. */
export function keepAppOnDevice(): void {
  if (!import.meta.env.PROD || !('serviceWorker' in navigator)) return
  setTimeout(() => navigator.serviceWorker.register(address).catch(console.debug), 2000)
}
