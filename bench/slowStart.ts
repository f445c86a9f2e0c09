import type { Page } from '@playwright/test'
import { inNewBrowser, withBuiltApp } from './browser'
import type { Figure } from './figure'
import { median } from './median'

const rounds = 5

/** A phone's line where many share it. */
const slowLine = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
}

/** What a fan waits for at his first start, where it shows, and after how long it should. */
const sights = [
  { name: 'its header', selector: 'h1', aim: 1800 },
  { name: 'the first news', selector: '[role=tabpanel] [dir=auto]', aim: 2500 },
  // Two crests with a word between them.
  { name: 'the first match', selector: '[role=tabpanel] a:has(img + span + img)', aim: 2900 },
]

/** How the first screen fills over a slow line. */
export const benchSlowStart = () =>
  withBuiltApp(async (server): Promise<Figure[]> => {
    const starts: number[][] = []
    for (let round = 0; round < rounds; round++) starts.push(await inNewBrowser(server, start))
    return sights.map(({ name, aim }, index) => ({
      name: `Start over a slow line: ${name}`,
      value: median(starts.map((times) => times[index] ?? Number.NaN)),
      unit: 'ms',
      yardstick: { name: 'the aim', value: aim },
    }))
  })

async function start(page: Page): Promise<number[]> {
  const session = await page.context().newCDPSession(page)
  await session.send('Network.enable')
  await session.send('Network.emulateNetworkConditions', slowLine)
  await page.goto('/', { waitUntil: 'commit' })
  return Promise.all(
    sights.map(async ({ selector }) => {
      const seen = await page.waitForFunction(
        (selector) => document.querySelector(selector)?.textContent && performance.now(),
        selector,
      )
      return Number(await seen.jsonValue())
    }),
  )
}
