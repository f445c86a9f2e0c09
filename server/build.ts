import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const sources = ['src', 'public', 'index.html', 'vite.config.ts', 'package-lock.json']

/** Written when a build is complete; holds the settings that went into it. */
const stamp = 'dist/.built'

/** Builds the app unless the last build is newer than all that it was made of. */
export async function buildWhenNeeded(): Promise<void> {
  const settings = JSON.stringify(
    Object.entries(process.env).filter(([name]) => name.startsWith('VITE_')),
  )
  const settingFiles = readdirSync('.').filter((name) => name.startsWith('.env'))
  const changed = Math.max(...[...sources, ...settingFiles].map(newestIn))
  if (changedAt(stamp) > changed && readFileSync(stamp, 'utf8') === settings) return
  console.log('Building the app ...')
  // Loaded only now: it takes longer to load than the server and all else.
  const { build } = await import('vite')
  await build({ logLevel: 'warn' })
  writeFileSync(stamp, settings)
}

/** Folders count too: one changes when a file in it goes away. */
function newestIn(source: string): number {
  if (!existsSync(source) || !statSync(source).isDirectory()) return changedAt(source)
  const inside = readdirSync(source, { recursive: true, encoding: 'utf8' })
  return Math.max(changedAt(source), ...inside.map((name) => changedAt(join(source, name))))
}

const changedAt = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0
