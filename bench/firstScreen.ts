import type { Page } from '@playwright/test'
import { inNewBrowser, withBuiltApp } from './browser'
import type { Figure } from './figure'
import { median } from './median'

const rounds = 5

interface Load {
  /** When the first text stands, and when something in the first tab can be tapped. */
  text: number
  usable: number
  scripts: string[]
}

/**
 * How soon a new user sees a text and can tap what the first tab shows, and the script for it. The
 * same screen as a page without any script shows what no app can do without.
 */
export const benchFirstScreen = () =>
  withBuiltApp(async (server): Promise<Figure[]> => {
    const loads: Load[] = []
    const still: Load[] = []
    for (let round = 0; round < rounds; round++) {
      const page = await inNewBrowser(server, async (page) => {
        loads.push(await load(page))
        await page.waitForLoadState('networkidle')
        return withoutScript(page)
      })
      await inNewBrowser(server, async (browserPage) => {
        await browserPage.route('/', (route) =>
          route.fulfill({ body: page, contentType: 'text/html' }),
        )
        still.push(await load(browserPage))
      })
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
        yardstick: {
          name: 'the same as a page without script',
          value: median(still.map(({ usable }) => usable)),
        },
      },
      { name: 'JavaScript for it (gzip)', value: size, unit: 'KB', yardstick: limit(130) },
    ]
  })

async function load(page: Page): Promise<Load> {
  await page.goto('/', { waitUntil: 'commit' })
  const usable = await page.waitForFunction(() => {
    const entry = document.querySelector('[role=tabpanel]:not([inert]) :is(a, button)')
    const { x = 0, y = 0 } = entry?.getBoundingClientRect() ?? {}
    return entry?.contains(document.elementFromPoint(x + 5, y + 5)) && performance.now()
  })
  const usableAt = Number(await usable.jsonValue())
  return page.evaluate((usable) => {
    const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const text = performance.getEntriesByName('first-contentful-paint')[0]
    return {
      text: text?.startTime ?? Number.NaN,
      usable,
      scripts: entries
        .filter(({ name, startTime }) => name.endsWith('.js') && startTime < usable)
        .map(({ name }) => name),
    }
  }, usableAt)
}

/** The page as it stands, with its styles and pictures. */
const withoutScript = async (page: Page) =>
  (await page.content())
    .replace(/<script.*?<\/script>/gs, '')
    .replace(/<link[^>]*(modulepreload|manifest)[^>]*>/g, '')

async function gzipSize(url: string): Promise<number> {
  const { headers } = await fetch(url, { method: 'HEAD', headers: { 'accept-encoding': 'gzip' } })
  return Number(headers.get('content-length'))
}
