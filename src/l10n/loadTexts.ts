import type { Locale } from './resolveLocale'

/** By their keys, or by what they are in English. */
export type Texts = ReadonlyMap<string, string>

/** Where the texts of each language are, but for English: those are in the script, and fill every gap. */
const catalogues = import.meta.glob<string>(['./catalogues/*.json', '!./catalogues/en.json'], {
  query: '?url',
  import: 'default',
  eager: true,
})

export async function loadTexts(locale: Locale): Promise<Texts> {
  const address = catalogues[`./catalogues/${locale}.json`]
  if (!address) return new Map()
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`)
  return new Map(Object.entries<string>(await answer.json()))
}
