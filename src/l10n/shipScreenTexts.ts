import { readFile } from 'node:fs/promises'
import type { Plugin } from 'vite'
import { screenKeys } from './screenKeys.ts'

const keys: ReadonlySet<string> = new Set(screenKeys)

/**
 * Leaves out of the app the texts that no screen asks for: most of each catalogue. English goes into
 * the script; every other language is a file that the app fetches, at the address that is imported.
 */
export function shipScreenTexts(): Plugin {
  let isBuild: boolean
  return {
    name: 'ship-screen-texts',
    enforce: 'pre',
    config(_, { command }) {
      isBuild = command === 'build'
      // An export for each key would double the size of a catalogue.
      return { json: { namedExports: false } }
    },
    transform: { filter: { id: /\/l10n\/catalogues\/en\.json$/ }, handler: screenTexts },
    load: {
      filter: { id: /\/l10n\/catalogues\/.+\.json\?url$/ },
      async handler(id) {
        const path = id.replace('?url', '')
        const source = screenTexts(await readFile(path, 'utf8'))
        if (!isBuild) {
          const content = Buffer.from(source).toString('base64')
          return `export default 'data:application/json;base64,${content}'`
        }
        const name = path.slice(path.lastIndexOf('/') + 1)
        const file = this.emitFile({ type: 'asset', name, source })
        return `export default import.meta.ROLLUP_FILE_URL_${file}`
      },
    },
  }
}

/** In a catalogue, a backslash before a quotation mark is no part of the text. */
function screenTexts(catalogue: string): string {
  const rows = Object.entries<string>(JSON.parse(catalogue)).filter(([key]) => keys.has(key))
  return JSON.stringify(
    Object.fromEntries(rows.map(([key, text]) => [key, text.replace(/\\(['"])/g, '$1')])),
  )
}
