import { forgetKeptApp } from './serviceWorker'

const longestWait = 10_000

/** Whether the server that the app comes from answers. */
export const isServerThere = (): Promise<boolean> =>
  fetch('/', { method: 'HEAD', signal: AbortSignal.timeout(longestWait) }).then(
    ({ ok }) => ok,
    () => false,
  )

/**
 * Loads the app in a new document, which comes back to the same place. Without a connection it
 * would be lost: then this one stays.
 */
export async function startAgain(): Promise<void> {
  if (!(await isServerThere())) return
  // What the device keeps of an older version may lack a file, which the server has no more.
  await forgetKeptApp()
  location.reload()
  // Whoever waits for this has nothing to do any more.
  await new Promise(() => {})
}
