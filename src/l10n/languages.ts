import type { Locale as DateLocale } from 'date-fns'
import type { Locale } from './resolveLocale'
import type { TextKey } from './screenKeys'

type Texts = Partial<Record<TextKey, string>>

export interface Language {
  texts: Texts
  /** Missing for English, which is what date-fns speaks by itself. */
  dates?: DateLocale
}

/** Each language is a chunk of its own, but for English: that is what fills every gap. */
export async function loadLanguage(locale: Locale): Promise<Language> {
  if (locale === 'en') return { texts: {} }
  const [texts, dates] = await Promise.all([catalogues[locale](), dateLocales[locale]()])
  return { texts: texts.default, dates }
}

type Loaders<T> = Record<Exclude<Locale, 'en'>, () => Promise<T>>

const catalogues: Loaders<{ default: Texts }> = {
  ar: () => import('./catalogues/ar.json'),
  bn: () => import('./catalogues/bn.json'),
  de: () => import('./catalogues/de.json'),
  es: () => import('./catalogues/es.json'),
  fr: () => import('./catalogues/fr.json'),
  hi: () => import('./catalogues/hi.json'),
  id: () => import('./catalogues/in.json'),
  it: () => import('./catalogues/it.json'),
  ja: () => import('./catalogues/ja.json'),
  'pt-BR': () => import('./catalogues/pt_BR.json'),
  'pt-PT': () => import('./catalogues/pt_PT.json'),
  ru: () => import('./catalogues/ru.json'),
  zh: () => import('./catalogues/zh.json'),
}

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
