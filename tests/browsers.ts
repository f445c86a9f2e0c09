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
  return [...candidates, chromium.executablePath()].find((path) => starts(path))
}

/** As root Debian's package comes first, because it brings the libraries that it needs. */
function installChromium(): string | undefined {
  console.log('Installing a browser for the tests ...')
  installFromDebian('chromium')
  return findChromium() ?? installFromPlaywright()
}

function installFromPlaywright(): string | undefined {
  run('npx playwright install chromium')
  return findChromium()
}

/** Firefox and the engine of Safari, for the journeys that look into them. They can do without. */
export function installOtherBrowsers(): void {
  if (!firefoxHere()) installFromDebian('firefox-esr')
  if (!hasWebKit()) installFromDebian('webkit2gtk-driver xvfb')
}

export const firefoxHere = () => ['firefox-esr', 'firefox'].find((name) => starts(name))

export const hasWebKit = () => starts('WebKitWebDriver', '--help') && starts('Xvfb', '-help')

function installFromDebian(packages: string): void {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return
  run('apt-get update')
  run(`apt-get install --yes --no-install-recommends ${packages}`)
}

function run(command: string): void {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  spawnSync(command, { shell: true, stdio: ['ignore', 'inherit', 'inherit'], env })
}

/** Some systems have a program of that name that only says where to get the browser. */
const starts = (program: string, question = '--version') =>
  spawnSync(program, [question], { timeout: 10_000 }).status === 0
