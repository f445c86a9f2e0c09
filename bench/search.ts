import { inPhoneBrowser } from './browser'
import type { Figure } from './figure'
import { median } from './median'

/** How long the field must be left alone before the service is asked. */
const pause = 400

/** What the app itself adds between the last letter and the results. */
export const benchSearch = () =>
  inPhoneBrowser(async (page): Promise<Figure[]> => {
    await page.goto('/search')
    const field = page.getByRole('searchbox')
    await field.waitFor()
    await page.waitForTimeout(4000)
    const added: number[] = []
    for (const query of ['Barcelona', 'Manchester', 'Real', 'Inter', 'Cup', 'Liga', 'Paris']) {
      await field.fill('')
      const measured = page.evaluate(measureSearch, pause)
      await field.fill(query)
      added.push(await measured)
    }
    return [
      {
        name: 'From the last letter to the results, beside the pause and the service',
        value: median(added),
        unit: 'ms',
        yardstick: { name: 'a frame', value: 1000 / 60 },
      },
    ]
  })

/** Runs in the page. */
async function measureSearch(pause: number): Promise<number> {
  const typed = await new Promise<number>((resolve) =>
    addEventListener('input', () => resolve(performance.now()), { capture: true, once: true }),
  )
  const answer = await new Promise<PerformanceResourceTiming>((resolve) => {
    new PerformanceObserver((list, observer) => {
      const entry = list.getEntries().find(({ name }) => name.includes('/search/all'))
      if (!entry) return
      observer.disconnect()
      resolve(entry as PerformanceResourceTiming)
    }).observe({ type: 'resource' })
  })
  const results = '[role=tabpanel]:not([inert]) [aria-busy=false]'
  while (!document.querySelector(results)) await new Promise(requestAnimationFrame)
  const shown = performance.now()
  return shown - typed - pause - (answer.responseEnd - answer.startTime)
}
