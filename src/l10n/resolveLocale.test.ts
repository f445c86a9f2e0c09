import { expect, test } from 'vitest'
import { resolveLocale } from './resolveLocale'

test.each([
  [[], 'en'],
  [['en-GB'], 'en'],
  [['ko-KR'], 'en'],
  [['zh-Hans-CN'], 'zh'],
  [['zh-TW'], 'zh'],
  // Old codes, and tags that some systems report though they are none.
  [['in-ID'], 'id'],
  [['id'], 'id'],
  [['iw-IL', 'ar'], 'ar'],
  [['en-US@posix', 'de-AT'], 'de'],
  // Portuguese goes by country, and by Brazil without one that fits.
  [['pt'], 'pt-BR'],
  [['pt-AO'], 'pt-BR'],
  [['pt-PT'], 'pt-PT'],
  [['pt', 'pt-PT'], 'pt-PT'],
  [['pt-AO', 'en-US'], 'pt-BR'],
  // The first language wins; a later one only where the app lacks the first.
  [['fr-CA', 'en-US'], 'fr'],
  [['fr-CA', 'fr-CH', 'en'], 'fr'],
  [['ko-KR', 'ja-JP', 'en-US'], 'ja'],
  // Only the country fits, and only while no language does.
  [['ko-BR'], 'pt-BR'],
  [['gl-PT', 'ko-BR'], 'pt-PT'],
  [['ko-BR', 'es-MX'], 'es'],
])('%j is shown %s', (preferred, locale) => {
  expect(resolveLocale(preferred)).toBe(locale)
})
