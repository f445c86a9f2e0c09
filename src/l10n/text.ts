import english from './catalogues/en.json'
import { current } from './locale'
import type { TextKey } from './screenKeys'
import type { ownTexts } from './wordings'

export type Text = TextKey | keyof typeof ownTexts

/**
 * A text of the app in the current language, or in English where that language lacks it. It is asked
 * for by its key, or by its English wording where that stands in no catalogue.
 */
export const text = (name: Text): string =>
  current.texts.get(name) ?? (isTextKey(name) ? english[name] : name)

export function isTextKey(name: string): name is TextKey {
  return Object.hasOwn(english, name)
}
