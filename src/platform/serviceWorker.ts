import address from '../serviceWorker?worker&url'
import { phone } from './phone'

let timer: ReturnType<typeof setTimeout>

/** Has the browser keep the app on the device. What the first screen loads goes first. */
export function keepAppOnDevice(): void {
  // The Android app has all of its files with it.
  if (phone || !import.meta.env.PROD || !('serviceWorker' in navigator)) return
  timer = setTimeout(() => navigator.serviceWorker.register(address).catch(console.debug), 2000)
}

/** The next start takes the app from the server. */
export async function forgetKeptApp(): Promise<void> {
  clearTimeout(timer)
  const kept = await navigator.serviceWorker?.getRegistration().catch(() => undefined)
  await kept?.unregister()
}
