import { isTextKey, text } from './text'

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
