import type { Page } from '@playwright/test'

/**
 * Counts what is drawn, since the browser scrolls without waiting for the page, and only from the
 * first move of the finger to its last: a list that rests draws nothing.
 */
export async function framesWhileScrolling(page: Page): Promise<number> {
  const browser = page.context().browser()
  const session = await page.context().newCDPSession(page)
  const categories = ['disabled-by-default-devtools.timeline.frame', 'input']
  await browser?.startTracing(page, { categories })
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -9000,
    speed: 3000,
    gestureSourceType: 'mouse',
  })
  const { traceEvents } = JSON.parse(String(await browser?.stopTracing())) as {
    traceEvents: { name: string; ts: number }[]
  }
  const timesOf = (event: string) =>
    traceEvents.filter(({ name }) => name === event).map(({ ts }) => ts)
  const moves = timesOf('SyntheticGestureTarget::DispatchInputEventToPlatform')
  const [start, end] = [Math.min(...moves), Math.max(...moves)]
  const frames = timesOf('DrawFrame').filter((time) => time >= start && time <= end)
  return (1e6 * frames.length) / (end - start)
}
