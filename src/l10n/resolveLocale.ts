/** The languages of the app. The order counts: English comes first, and Brazil stands for all of Portuguese. */
const locales = [
  'en',
  'ar',
  'bn',
  'de',
  'es',
  'fr',
  'hi',
  'id',
  'it',
  'ja',
  'pt-BR',
  'pt-PT',
  'ru',
  'zh',
] as const

export type Locale = (typeof locales)[number]

const supported = locales.map((name) => {
  const { language, region } = new Intl.Locale(name)
  return { name, language, region }
})

/** Picks the app's language from those that the user prefers, best first. */
export function resolveLocale(preferred: readonly string[]): Locale {
  const wishes = preferred.flatMap(readTag)
  let sameLanguage: Locale | undefined
  let sameRegion: Locale | undefined
  for (const [index, { language, region }] of wishes.entries()) {
    const exact = supported.find((it) => it.language === language && it.region === region)
    if (exact) return exact.name
    if (sameLanguage) return sameLanguage
    sameLanguage = supported.find((it) => it.language === language)?.name
    // A second wish in the same language may name the country that fits better.
    if (sameLanguage && index === 0 && wishes[1]?.language !== language) return sameLanguage
    sameRegion ??= supported.find((it) => it.region && it.region === region)?.name
  }
  return sameLanguage ?? sameRegion ?? 'en'
}

/**
 * The tag by which numbers are written: that of the reader's own country where the app speaks his
 * language, as Mexico has 1,234.5 for the 1.234,5 of Spain. Only English is the same everywhere.
 */
export function numbersTag(locale: Locale, preferred: readonly string[]): string {
  const own = preferred.flatMap(readTag).find(({ language }) => language === locale)
  return own && locale !== 'en' ? own.baseName : locale
}

/** `Intl.Locale` knows the replaced codes (`in` is `id`) and throws on what is no language tag. */
function readTag(tag: string): Intl.Locale[] {
  try {
    return [new Intl.Locale(tag)]
  } catch {
    return []
  }
}
