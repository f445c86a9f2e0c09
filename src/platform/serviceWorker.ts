import address from '#/serviceWorker?worker&url'
import { phone } from './phone'

/** Has the browser keep the app on the device. What the first screen loads goes first. */
export function keepAppOnDevice(): void {
  // The Android app has all of its files with it.
  if (phone || !import.meta.env.PROD || !('serviceWorker' in navigator)) return
  setTimeout(() => navigator.serviceWorker.register(address).catch(console.debug), 2000)
}
