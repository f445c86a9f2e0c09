import { inPhoneBrowser } from './browser'
import type { Figure } from './figure'
import { median } from './median'

const rounds = 5

/** How soon a new user sees a text and can tap what the first tab shows, and the script for it. */
export function benchFirstScreen(): Promise<Figure[]> {
  return inPhoneBrowser(async (page) => {
    const loads: { text: number; usable: number; scripts: string[] }[] = []
    for (let round = 0; round < rounds; round++) {
      await page.goto('/')
      const usable = await page.waitForFunction(() => {
        const entry = document.querySelector('[role=tabpanel]:not([inert]) button')
        const { x = 0, y = 0 } = entry?.getBoundingClientRect() ?? {}
        return entry?.contains(document.elementFromPoint(x + 5, y + 5)) && performance.now()
      })
      loads.push(
        await page.evaluate(
          (usableAt) => {
            const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
            const text = performance.getEntriesByName('first-contentful-paint')[0]
            return {
              text: text?.startTime ?? Number.NaN,
              usable: usableAt,
              scripts: entries
                .filter(({ name, startTime }) => name.endsWith('.js') && startTime < usableAt)
                .map(({ name }) => name),
            }
          },
          Number(await usable.jsonValue()),
        ),
      )
    }
    const sizes = await Promise.all((loads[0]?.scripts ?? []).map(gzipSize))
    const size = sizes.reduce((sum, each) => sum + each, 0) / 1000
    const limit = (value: number) => ({ name: 'at most', value })
    return [
      {
        name: 'First text on a phone',
        value: median(loads.map(({ text }) => text)),
        unit: 'ms',
        yardstick: limit(1000),
      },
      {
        name: 'First tab usable',
        value: median(loads.map(({ usable }) => usable)),
        unit: 'ms',
        yardstick: limit(2000),
      },
      { name: 'JavaScript for it (gzip)', value: size, unit: 'KB', yardstick: limit(130) },
    ]
  })
}

async function gzipSize(url: string): Promise<number> {
  const { headers } = await fetch(url, { method: 'HEAD', headers: { 'accept-encoding': 'gzip' } })
  return Number(headers.get('content-length'))
}
