import type { Locator, Page } from '@playwright/test'
import { inNewBrowser, withBuiltApp } from './browser'
import type { Figure } from './figure'
import { median } from './median'

const rounds = 5
/** Whoever taps has looked at the first screen before. */
const firstLook = 10_000
const pause = 1500

/** Each tap in its order, and how long a finger should wait for its answer at the most. */
const aims = {
  'First tap on Live, until its rows show': 250,
  'First tap on Explore': 100,
  'First tap on Settings': 100,
  'Back to Home': 120,
  'Opening a match': 150,
  'Back from a match': 120,
}
type Tap = keyof typeof aims

/** How long a finger waits for the first frame that answers its tap. */
export const benchTaps = () =>
  withBuiltApp(async (server): Promise<Figure[]> => {
    const waits: Record<Tap, number>[] = []
    for (let round = 0; round < rounds; round++) {
      waits.push(await inNewBrowser(server, walkThrough))
    }
    return Object.entries(aims).map(([name, value]) => ({
      name,
      value: median(waits.map((each) => each[name as Tap])),
      unit: 'ms',
      yardstick: { name: 'the aim', value },
    }))
  })

async function walkThrough(page: Page): Promise<Record<Tap, number>> {
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  await page.goto('/')
  await page.waitForTimeout(firstLook)
  const rows = page.evaluate(untilRowsShow)
  await tab('Live').tap()
  return {
    'First tap on Live, until its rows show': await rows,
    'First tap on Explore': await waitAfter(page, tab('Explore')),
    'First tap on Settings': await waitAfter(page, tab('Settings')),
    'Back to Home': await waitAfter(page, tab('Home')),
    'Opening a match': await waitAfter(page, page.getByText('vs', { exact: true }).first()),
    'Back from a match': await waitAfter(page, page.getByRole('button', { name: 'Back' }).last()),
  }
}

async function waitAfter(page: Page, target: Locator): Promise<number> {
  await page.waitForTimeout(pause)
  const wait = page.evaluate(untilNextFrame)
  await target.tap()
  return wait
}

/** Runs in the page: from the touch to the frame that shows what it did, as the browser tells it. */
const untilNextFrame = () =>
  new Promise<number>((resolve) => {
    new PerformanceObserver((list, observer) => {
      const click = list.getEntries().find(({ name }) => name === 'click')
      if (!click) return
      observer.disconnect()
      resolve(click.duration)
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit)
  })

/** Runs in the page. */
async function untilRowsShow(): Promise<number> {
  const touched = await new Promise<number>((resolve) =>
    addEventListener('click', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true }),
  )
  const row = 'button[aria-expanded]'
  while (!document.elementFromPoint(195, 400)?.closest(row)) {
    await new Promise(requestAnimationFrame)
  }
  return performance.now() - touched
}
