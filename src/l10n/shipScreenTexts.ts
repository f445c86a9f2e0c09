import type { Plugin } from 'vite'
import { screenKeys } from './screenKeys.ts'

const keys: ReadonlySet<string> = new Set(screenKeys)

/**
 * Leaves out of the app the texts that no screen asks for: most of each catalogue. In the rest a
 * backslash before a quotation mark is no part of the text.
 */
export function shipScreenTexts(): Plugin {
  return {
    name: 'ship-screen-texts',
    enforce: 'pre',
    // An export for each key would double the size of a catalogue.
    config: () => ({ json: { namedExports: false } }),
    transform: {
      filter: { id: /\/l10n\/catalogues\/\w+\.json$/ },
      handler: (json) => {
        const rows = Object.entries<string>(JSON.parse(json)).filter(([key]) => keys.has(key))
        return JSON.stringify(
          Object.fromEntries(rows.map(([key, text]) => [key, text.replace(/\\(['"])/g, '$1')])),
        )
      },
    },
  }
}
