import type { Locale } from './resolveLocale'
import type { TextKey } from './screenKeys'

export type Texts = Partial<Record<TextKey, string>>

/** Where the texts of each language are, but for English: those are in the script, and fill every gap. */
const catalogues = import.meta.glob<string>(['./catalogues/*.json', '!./catalogues/en.json'], {
  query: '?url',
  import: 'default',
  eager: true,
})

export async function loadTexts(locale: Locale): Promise<Texts> {
  const address = catalogues[`./catalogues/${locale}.json`]
  if (!address) return {}
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`)
  return answer.json()
}
