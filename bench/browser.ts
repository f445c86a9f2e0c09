import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import { build } from 'vite'
import { type RunningServer, startServer } from '../server/server'
import { findOrInstallChromium } from '../tests/chromium'

/** How much slower a phone of the middle class is than the machine of a developer. */
const cpuSlowdown = 4

/** Measures something in the built app, in a browser as slow as a phone's. */
export async function inPhoneBrowser<T>(
  measure: (page: Page, server: RunningServer) => Promise<T>,
): Promise<T> {
  const folder = mkdtempSync(join(tmpdir(), 'verdigrove-bench-'))
  await build({ logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
  const server = await startServer({ host: '127.0.0.1', app: folder })
  const browser = await chromium.launch({ executablePath: findOrInstallChromium() })
  try {
    const page = await browser.newPage({
      baseURL: server.address,
      viewport: { width: 390, height: 844 },
      isMobile: true,
      hasTouch: true,
      serviceWorkers: 'block',
    })
    const session = await page.context().newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown })
    await session.send('Network.setCacheDisabled', { cacheDisabled: true })
    return await measure(page, server)
  } finally {
    await browser.close()
    await server.close()
    rmSync(folder, { recursive: true })
  }
}
