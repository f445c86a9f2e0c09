import type { Locale as DateLocale } from 'date-fns'
import type { Locale } from './resolveLocale'
import type { TextKey } from './screenKeys'

type Texts = Partial<Record<TextKey, string>>

export interface Language {
  texts: Texts
  /** Missing for English, which is what date-fns speaks by itself. */
  dates?: DateLocale
}

/** Where the texts of each language are, but for English: those are in the script, and fill every gap. */
const catalogues = import.meta.glob<string>(['./catalogues/*.json', '!./catalogues/en.json'], {
  query: '?url',
  import: 'default',
  eager: true,
})

export async function loadLanguage(locale: Locale): Promise<Language> {
  const address = catalogues[`./catalogues/${locale}.json`]
  if (!address || locale === 'en') return { texts: {} }
  const [answer, dates] = await Promise.all([fetch(address), dateLocales[locale]()])
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`)
  return { texts: await answer.json(), dates }
}

type Loaders<T> = Record<Exclude<Locale, 'en'>, () => Promise<T>>

const dateLocales: Loaders<DateLocale> = {
  ar: () => import('date-fns/locale/ar').then((it) => it.ar),
  bn: () => import('date-fns/locale/bn').then((it) => it.bn),
  de: () => import('date-fns/locale/de').then((it) => it.de),
  es: () => import('date-fns/locale/es').then((it) => it.es),
  fr: () => import('date-fns/locale/fr').then((it) => it.fr),
  hi: () => import('date-fns/locale/hi').then((it) => it.hi),
  id: () => import('date-fns/locale/id').then((it) => it.id),
  it: () => import('date-fns/locale/it').then((it) => it.it),
  ja: () => import('date-fns/locale/ja').then((it) => it.ja),
  'pt-BR': () => import('date-fns/locale/pt-BR').then((it) => it.ptBR),
  'pt-PT': () => import('date-fns/locale/pt').then((it) => it.pt),
  ru: () => import('date-fns/locale/ru').then((it) => it.ru),
  zh: () => import('date-fns/locale/zh-CN').then((it) => it.zhCN),
}
