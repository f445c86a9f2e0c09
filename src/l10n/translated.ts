import { formatDecimals } from './format'
import { current } from './locale'
import { isTextKey, text } from './text'

/** What the service says in English, in the reader's language; without a translation as it came. */
export function translated(said: string | null | undefined): string {
  if (!said || current.locale === 'en') return said ?? '-'
  const [number, decimals] = said.match(/\d+\.(\d+)/) ?? []
  if (!number || !decimals) return current.texts.get(said) ?? localizeCategoryName(said)
  const pattern = said.replace(number, '%1$s')
  const written = formatDecimals(Number(number), decimals.length)
  return (current.texts.get(pattern) ?? pattern).replace('%1$s', written)
}

/** What the subject of a page is called: a national team like its country, anybody else as he is. */
export const subjectName = (page: string, name: string | null | undefined): string =>
  page === 'team' ? translated(name) : (name ?? '-')

/**
 * The name of a country or region, which the service sends in English, in the user's language;
 * a name without a translation stays as it came.
 */
export function localizeCategoryName(name: string): string {
  const key = name
    .replaceAll(' Amateur', '')
    .replaceAll('&', 'and')
    .toLowerCase()
    .replaceAll(' ', '_')
  if (!isTextKey(key)) return name
  return name.includes('Amateur') ? `${text(key)} ${text('category_amateur')}` : text(key)
}
