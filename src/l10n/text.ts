import english from './catalogues/en.json'
import { current } from './locale'
import type { TextKey } from './screenKeys'

/** The text in the current language, or in English where that language lacks it. */
export function text(key: TextKey): string {
  return current.texts[key] ?? english[key]
}

export function isTextKey(key: string): key is TextKey {
  return Object.hasOwn(english, key)
}
