import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { corrections } from './corrections.ts'
import { screenKeys } from './screenKeys.ts'
import { misleading, ownTexts, serviceTexts, siblings } from './wordings.ts'

type Catalogue = Record<string, string | undefined>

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
    transform: {
      filter: { id: /\/l10n\/catalogues\/en\.json$/ },
      handler: () => JSON.stringify(pick(screenKeys, (key) => english[key])),
    },
    load: {
      filter: { id: /\/l10n\/catalogues\/.+\.json\?url$/ },
      handler(id) {
        const [, locale = ''] = id.match(/([\w-]+)\.json/) ?? []
        const source = JSON.stringify(textsOf(locale))
        if (!isBuild) {
          const content = Buffer.from(source).toString('base64')
          return `export default 'data:application/json;base64,${content}'`
        }
        const file = this.emitFile({ type: 'asset', name: `${locale}.json`, source })
        return `export default import.meta.ROLLUP_FILE_URL_${file}`
      },
    },
  }
}

/** In a catalogue, a backslash before a quotation mark is no part of the text. */
function readCatalogue(locale: string): Catalogue {
  const json = readFileSync(new URL(`catalogues/${locale}.json`, import.meta.url), 'utf8')
  const texts = Object.entries<string>(JSON.parse(json))
  return Object.fromEntries(texts.map(([key, text]) => [key, text.replace(/\\(['"])/g, '$1')]))
}

const english = readCatalogue('en')

const pick = (names: readonly string[], find: (name: string) => string | undefined) =>
  Object.fromEntries(names.map((name) => [name, find(name)]))

/** The texts of a language, by their keys or by their English wording. */
function textsOf(locale: string): Catalogue {
  const given = { ...readCatalogue(locale), ...corrections[locale] }
  const misled = misleading[locale] ?? {}
  const meant = pick(Object.keys(misled), (key) => say(misled[key], given))
  const catalogue = { ...given, ...meant }

  const isKnown = (key: string) => catalogue[key] !== undefined
  const isOwn = (key: string) => catalogue[key] !== english[key]
  const wordings: Record<string, string> = { ...serviceTexts, ...ownTexts, ...siblings }
  return pick([...screenKeys, ...Object.keys(wordings)], (name) => {
    if (name in misled) return meant[name]
    const wording = wordings[name] ?? name
    const known = wording.split(' | ').filter((choice) => keysIn(choice).every(isKnown))
    const chosen = known.find((choice) => keysIn(choice).every(isOwn)) ?? known[0]
    const said = say(chosen, catalogue)
    return locale === 'fr' ? said?.replace(/(?<!\s):/g, '\u00a0:') : said
  })
}

const anyKey = /[a-z]\w+/g
const keysIn = (wording: string): string[] => wording.match(anyKey) ?? []

const say = (wording: string | null | undefined, catalogue: Catalogue) =>
  wording?.replace(anyKey, (key) => catalogue[key] ?? '') || undefined
