import { execFileSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Whoever runs or imports this file has the app built, unless the last build is still good. */

const sources = ['src', 'public', 'index.html', 'vite.config.ts', 'package-lock.json']

/** Written when a build is complete; holds the settings that went into it, and is not served. */
const stamp = 'node_modules/.built'

const settings = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('VITE_')),
)
const settingFiles = readdirSync('.').filter((name) => name.startsWith('.env'))
const changed = Math.max(...[...sources, ...settingFiles].map(newestIn))
const built = changedAt('dist/index.html')

if (built <= changed || changedAt(stamp) < built || readFileSync(stamp, 'utf8') !== settings) {
  console.log('Building the app ...')
  // In a process of its own, which takes its memory with it when it ends.
  const vite = 'node_modules/vite/bin/vite.js'
  execFileSync(process.execPath, [vite, 'build', '--logLevel', 'warn'], { stdio: 'inherit' })
  writeFileSync(stamp, settings)
}

/** Folders count too: one changes when a file in it goes away. */
function newestIn(source: string): number {
  if (!existsSync(source) || !statSync(source).isDirectory()) return changedAt(source)
  const inside = readdirSync(source, { recursive: true, encoding: 'utf8' })
  return Math.max(changedAt(source), ...inside.map((name) => changedAt(join(source, name))))
}

function changedAt(path: string): number {
  return statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0
}
