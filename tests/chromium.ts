import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** The path of a browser to test with: the setting, one that is there, else a new one. */
export function findOrInstallChromium(): string {
  const path = process.env.CHROMIUM || findChromium() || installChromium()
  if (path) return path
  console.error('Install Chromium or Chrome, or give its path: CHROMIUM=/path/to/it npm test')
  process.exit(1)
}

function findChromium(): string | undefined {
  const folders = process.env.PATH?.split(delimiter) ?? []
  const candidates = folders.flatMap((folder) => names.map((name) => join(folder, name)))
  return [...candidates, chromium.executablePath()].find(starts)
}

/** As root Debian's package comes first, because it brings the libraries that it needs. */
function installChromium(): string | undefined {
  console.log('Installing a browser for the tests ...')
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')
  return (isDebianRoot && installFromDebian()) || installFromPlaywright()
}

function installFromDebian(): string | undefined {
  run('apt-get update')
  run('apt-get install --yes --no-install-recommends chromium')
  return findChromium()
}

function installFromPlaywright(): string | undefined {
  run('npx playwright install chromium')
  return findChromium()
}

function run(command: string): void {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  spawnSync(command, { shell: true, stdio: ['ignore', 'inherit', 'inherit'], env })
}

/** Some systems have a program of that name that only says where to get the browser. */
const starts = (path: string) =>
  existsSync(path) && spawnSync(path, ['--version'], { timeout: 10_000 }).status === 0
