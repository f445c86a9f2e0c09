/*
 * Starts the server with a sample world that stands still, takes four screens of it one after the
 * other and lets a last browser page draw them next to each other as one WebP, written beside this
 * module. The images travel between Node and the browser as base64 text. All shots share one
 * server and one browser, which are closed at the end even when a shot fails.
 */
import { writeFileSync } from 'node:fs'
import { chromium, type Page } from '@playwright/test'
import { startServer } from '../server/server'
import { findOrInstallChromium } from '../tests/browsers'

/** Draws the picture in the README: four screens of the sample world side by side. */
const time = '2026-12-31T20:21:00Z'
const [width, height, gap, sharpness] = [390, 844, 24, 1.25]

interface Screen {
  address: string
  theme?: string
  prepare?: (page: Page) => Promise<unknown>
}

const screens: Screen[] = [
  { address: '/' },
  { address: '/live', prepare: (page) => page.getByRole('switch', { name: 'LIVE' }).click() },
  { address: '/match/1123105' },
  { address: '/player/2811737', theme: 'light' },
]

const server = await startServer({ sample: { start: Date.parse(time), speed: 0 } })
const browser = await chromium.launch({ executablePath: findOrInstallChromium() })
try {
  const shots: string[] = []
  for (const screen of screens) shots.push(await shoot(screen))
  // The shots are measured in device pixels, so the gap has to grow with them: 24 × 1.25 = 30.
  const picture = await (await browser.newPage()).evaluate(sideBySide, {
    shots,
    gap: gap * sharpness,
  })
  writeFileSync(new URL('screens.webp', import.meta.url), picture, 'base64')
} finally {
  await browser.close()
  await server.close()
}

async function shoot({ address, theme = 'dark', prepare }: Screen): Promise<string> {
  const page = await browser.newPage({
    baseURL: server.address,
    viewport: { width, height },
    deviceScaleFactor: sharpness,
    isMobile: true,
    hasTouch: true,
    locale: 'en',
    timezoneId: 'UTC',
    serviceWorkers: 'block',
  })
  await page.clock.setFixedTime(time)
  // Init scripts run before those of the page, so this has to come before `goto`: the theme is
  // then stored when the app starts.
  await page.addInitScript((mode) => localStorage.setItem('verdigrove-theme', mode), theme)
  await page.goto(address)
  await prepare?.(page)
  // Crests and photos come one after the other.
  for (let before = ''; ; ) {
    await page.waitForTimeout(1500)
    const now = (await page.screenshot()).toString('base64')
    // Two equal shots in a row, 1.5 seconds apart, count as a finished screen. The first is
    // compared with an empty string, so there are at least two.
    if (now === before) return `data:image/png;base64,${now}`
    before = now
  }
}

/** Runs in the browser, which can draw and pack pictures. */
async function sideBySide({ shots, gap }: { shots: string[]; gap: number }): Promise<string> {
  const images = await Promise.all(
    shots.map(async (src) => {
      const image = Object.assign(new Image(), { src })
      await image.decode()
      return image
    }),
  )
  const [{ width = 0, height = 0 } = {}] = images
  // Four images have three gaps between them, so the one after the last is taken off: 4 × (width +
  // 30) − 30.
  const canvas = new OffscreenCanvas((width + gap) * images.length - gap, height)
  const context = canvas.getContext('2d')
  images.forEach((image, index) => {
    // A clip stays in force until `restore`; without this pair the second image would be cut to
    // the corner shape of the first and vanish.
    context?.save()
    context?.beginPath()
    context?.roundRect(index * (width + gap), 0, width, height, gap)
    context?.clip()
    context?.drawImage(image, index * (width + gap), 0)
    context?.restore()
  })
  const blob = await canvas.convertToBlob({ type: 'image/webp', quality: 0.85 })
  const bytes = new Uint8Array(await blob.arrayBuffer())
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
}
