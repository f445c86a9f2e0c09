import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { defineConfig } from '@playwright/test'

// The workers read this file too and find the folder that the first reader made.
process.env.JOURNEYS_FOLDER ??= mkdtempSync(join(tmpdir(), 'verdigrove-journeys-'))

export default defineConfig({
  testDir: 'tests',
  outputDir: `${process.env.JOURNEYS_FOLDER}/results`,
  globalSetup: './tests/setup.ts',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine takes its time, and is no fault of the app.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  retries: process.env.CI ? 2 : 0,
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'UTC',
    // What a journey answers in place of the server must reach it. Those about the worker allow it.
    serviceWorkers: 'block',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1'],
    },
  },
})
