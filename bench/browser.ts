import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import { build } from 'vite'
import { type RunningServer, startServer } from '../server/server'
import { findOrInstallChromium } from '../tests/browsers'

/** How much slower a phone of the middle class is than the machine of a developer. */
const cpuSlowdown = 4

/** A new browser is busy with itself at first, which would count as the app's time. */
const browserStart = 3000

/** Gives everybody one picture of points, as the live service does: drawings cost a browser more. */
async function servePictures() {
  const picture = readFileSync('public/icon-192.png')
  const server = createServer((_request, response) =>
    response.setHeader('content-type', 'image/png').end(picture),
  )
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const { port } = server.address() as AddressInfo
  return { address: `http://127.0.0.1:${port}`, close: () => server.close() }
}

/** Builds the app and serves it for as long as something is measured. */
export async function withBuiltApp<T>(measure: (server: RunningServer) => Promise<T>): Promise<T> {
  const folder = mkdtempSync(join(tmpdir(), 'verdigrove-bench-'))
  await build({ logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
  const pictures = await servePictures()
  const { address } = pictures
  const addresses = { image: address, flagService: address, newsThumbnail: address }
  const server = await startServer({ host: '127.0.0.1', app: folder, addresses })
  try {
    return await measure(server)
  } finally {
    await server.close()
    pictures.close()
    rmSync(folder, { recursive: true })
  }
}

/** Opens a new browser that is as slow as a phone's and knows nothing of the app. */
export async function inNewBrowser<T>(
  { address }: RunningServer,
  measure: (page: Page) => Promise<T>,
): Promise<T> {
  const browser = await chromium.launch({ executablePath: findOrInstallChromium() })
  try {
    const page = await browser.newPage({
      baseURL: address,
      viewport: { width: 390, height: 844 },
      isMobile: true,
      hasTouch: true,
      serviceWorkers: 'block',
    })
    await page.waitForTimeout(browserStart)
    const session = await page.context().newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown })
    return await measure(page)
  } finally {
    await browser.close()
  }
}

/** Measures something in the built app, in a browser as slow as a phone's. */
export const inPhoneBrowser = <T>(measure: (page: Page, server: RunningServer) => Promise<T>) =>
  withBuiltApp((server) => inNewBrowser(server, (page) => measure(page, server)))
