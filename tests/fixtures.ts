import { test as base, expect } from '@playwright/test'
import { type RunningServer, startServer } from '../server/server'

interface Options {
  /** The time at which the test starts, in the browser and in the sample service. */
  clock: string
  /** How fast the sample service's time runs; 0 stops it. */
  speed: number
  /** Errors in the console that belong to the test. Any other one fails it. */
  allowedErrors: RegExp | undefined
}

interface Fixtures {
  server: RunningServer
  /** Lets time pass at once, in the browser and in the sample service. */
  passTime: (seconds: number) => Promise<void>
}

export const test = base.extend<Options & Fixtures>({
  clock: ['2026-12-31T18:30:00Z', { option: true }],
  speed: [1, { option: true }],
  allowedErrors: [undefined, { option: true }],

  server: async ({ clock, speed }, use) => {
    const server = await startServer({
      host: '127.0.0.1',
      app: `${process.env.JOURNEYS_FOLDER}/app`,
      sample: { start: Date.parse(clock), speed },
    })
    await use(server)
    await server.close()
  },

  baseURL: async ({ server }, use) => use(server.address),

  page: async ({ page, clock, allowedErrors }, use) => {
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(String(error)))
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`)
    })
    await page.clock.install({ time: clock })
    // Nobody taps through the start picture. Where the app is lost, it stays.
    const startPicture = page.locator('html:not(.lost) #splash')
    await page.addLocatorHandler(startPicture, () => startPicture.waitFor({ state: 'detached' }))
    await use(page)
    expect(errors.filter((error) => !allowedErrors?.test(error))).toEqual([])
  },

  passTime: async ({ page, server }, use) => {
    await use(async (seconds) => {
      server.sample.setClock(server.sample.now() + seconds * 1000)
      await page.clock.fastForward(seconds * 1000)
    })
  },
})

export { expect }
