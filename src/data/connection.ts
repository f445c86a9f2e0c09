import { onlineManager } from '@tanstack/react-query'
import { config } from '#/config'

const pause = 5000
let checking = false

const isServiceThere = () =>
  fetch(`${config.serviceAddress}/api/v1/sport/-18000/event-count`, {
    signal: AbortSignal.timeout(pause),
  }).then(
    () => true,
    () => false,
  )

/**
 * Finds out whether a request without an answer was one of many: a device believes in its
 * connection even where that leads nowhere, as in a tunnel. Tries on until the service answers;
 * then everything that is looked at and still missing is asked for again.
 */
export async function checkConnection(): Promise<void> {
  if (checking) return
  checking = true
  while (!(await isServiceThere())) {
    onlineManager.setOnline(false)
    await new Promise((resolve) => setTimeout(resolve, pause))
  }
  onlineManager.setOnline(true)
  checking = false
}
