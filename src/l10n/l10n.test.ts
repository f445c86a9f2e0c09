import { readdirSync, readFileSync } from 'node:fs'
import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { corrections } from './corrections'
import { formatDate, formatDay, formatNumber, sortByName } from './format'
import { activateLocale, current, followDeviceLanguage } from './locale'
import { type Locale, resolveLocale } from './resolveLocale'
import { screenKeys } from './screenKeys'
import { text } from './text'
import { localizeCategoryName, translated } from './translated'
import { ownTexts, serviceTexts, siblings } from './wordings'

const page = { lang: '', dir: '' }
vi.stubGlobal('document', { documentElement: page })
afterAll(() => vi.unstubAllGlobals())
beforeEach(() => activateLocale('en'))

describe('text', () => {
  test('speaks the current language, and English where that has no text', async () => {
    expect(text('today')).toBe('Today')
    await activateLocale('de')
    expect(text('today')).toBe('Heute')
    await activateLocale('fr')
    expect(text('today')).toBe("Aujourd'hui")
    await activateLocale('ru')
    expect(text('vs')).toBe('vs')
  })

  test('is worded as the app needs it, in a language that has the words', async () => {
    expect(text('Last winner:')).toBe('Last winner:')
    await activateLocale('de')
    expect(text('Last winner:')).toBe('Letzter Sieger:')
    // Its catalogue has "Popular players" and "Top players", the first only in English.
    await activateLocale('ja')
    expect(text('popular_players')).toBe('トッププレイヤー')
    // What it has there means "exit".
    await activateLocale('id')
    expect(text('out')).toBe('Absen')
    // What it has there are goals from free kicks.
    await activateLocale('ru')
    expect(text('football_penalty_goals')).toBe('Голы (Пенальти)')
    // What it has there is misspelt.
    await activateLocale('es')
    expect(text('headed_goals')).toBe('Goles de cabeza')
    await activateLocale('fr')
    expect(text('Last winner:')).toBe('Dernier vainqueur\u00a0:')
  })

  test('keeps line breaks and blanks at the end', () => {
    expect(text('review_subtitle02')).toMatch(/app store\.\n Your opinion/)
    expect(text('national_team_debut')).toBe('Debut: ')
  })
})

describe('the current language', () => {
  test('sets the language and direction of the page', async () => {
    await activateLocale('ar')
    expect(page).toEqual({ lang: 'ar', dir: 'rtl' })
    await activateLocale('pt-BR')
    expect(page).toEqual({ lang: 'pt-BR', dir: 'ltr' })
  })

  test('is the one asked for last, whichever loads first', async () => {
    await Promise.all([activateLocale('fr'), activateLocale('en')])
    expect(current.locale).toBe('en')
    expect(text('today')).toBe('Today')
  })

  test('follows the device', async () => {
    const device = new EventTarget()
    const navigator = { languages: ['it-IT'] }
    vi.stubGlobal('window', device)
    vi.stubGlobal('navigator', navigator)
    await followDeviceLanguage()
    expect(current.locale).toBe('it')
    navigator.languages = ['ja-JP', 'it-IT']
    device.dispatchEvent(new Event('languagechange'))
    await vi.waitFor(() => expect(current.locale).toBe('ja'))
  })

  test.each(['America/Los_Angeles', 'UTC', 'Pacific/Auckland'])(
    'writes a day as it is, in %s',
    (zone) => {
      vi.stubEnv('TZ', zone)
      expect(formatDay(Date.UTC(1994, 4, 20) / 1000, 'dd MMM yyyy')).toBe('20 May 1994')
      expect(formatDay(null, 'dd MMM yyyy')).toBe('-')
      vi.unstubAllEnvs()
    },
  )

  test.each([
    ['en', 'Sunday, 09 Mar, 2025', '2025-03-09', '20:05', '1,234.5'],
    ['de', 'Sonntag, 9. März 2025', '9.3.2025', '20:05', '1.234,5'],
    ['ja', '2025年3月9日日曜日', '2025/3/9', '20:05', '1,234.5'],
    ['ru', 'воскресенье, 9 мар. 2025 г.', '09.03.2025', '20:05', '1\u00a0234,5'],
  ] as const)('writes dates and numbers in %s', async (locale, long, short, time, number) => {
    await activateLocale(locale)
    const date = new Date(2025, 2, 9, 20, 5)
    expect(formatDate(date, 'EEEE, dd MMM, yyyy')).toBe(long)
    expect(formatDate(date, 'yyyy-MM-dd')).toBe(short)
    expect(formatDate(date, 'HH:mm')).toBe(time)
    expect(formatNumber(1234.5)).toBe(number)
  })

  test.each([
    ['es-ES', '1.234.567,5'],
    ['es-MX-u-co-trad', '1,234,567.5'],
    ['ar-EG', '1,234,567.5'],
    ['en-IN', '1,234,567.5'],
    ['pt-AO', '1.234.567,5'],
  ])('writes numbers as in the country of a reader with %s', async (tag, number) => {
    await activateLocale(resolveLocale([tag]), [tag])
    expect(formatNumber(1234567.5)).toBe(number)
  })

  test('has the digits of the scores in its dates and numbers', async () => {
    await activateLocale('bn')
    expect(formatDate(new Date(2025, 2, 9), 'dd MMM')).toContain('9')
    expect(formatNumber(7.5)).toBe('7.5')
  })
})

test.each([
  ['Ball possession', 'Ballbesitz', 'ボール支配'],
  ['2nd half', '2. Halbzeit', '後半'],
  ['AP', 'n. E.', 'PK'],
  ['More than 2.5 goals', 'Über 2,5 Tore', '2.5ゴール超'],
  ['Sweden', 'Schweden', 'スウェーデン'],
  ['1.50', '1,50', '1.50'],
  ['Unheard of', 'Unheard of', 'Unheard of'],
  [null, '-', '-'],
])('the service says "%s" in the language of the reader', async (said, german, japanese) => {
  expect(translated(said)).toBe(said ?? '-')
  await activateLocale('de')
  expect(translated(said)).toBe(german)
  await activateLocale('ja')
  expect(translated(said)).toBe(japanese)
})

test.each(Object.keys(corrections) as Locale[])(
  'a table in %s tells who goes down from who may yet stay',
  async (locale) => {
    await activateLocale(locale)
    const [down, playoffs] = ['Relegation', 'Relegation playoffs'].map(translated)
    expect(down).not.toBe('Relegation')
    expect(playoffs).not.toBe('Relegation playoffs')
    expect(playoffs).not.toBe(down)
    expect(new Set(text('P W D L').split(' ')).size).toBe(4)
  },
)

describe('localizeCategoryName', () => {
  test.each([
    ['England', 'England', 'England'],
    ['England Amateur', 'England Amateur', 'England Amateur'],
    ['Turkey', 'Türkiye', 'Türkei'],
    ['Bosnia & Herzegovina', 'Bosnia & Herzegovina', 'Bosnien & Herzegowina'],
    ['North & Central America', 'North & Central America', 'Nordamerika und Zentralamerika'],
    // Without a translation, a name stays exactly as it came.
    ['Haiti Amateur', 'Haiti Amateur', 'Haiti Amateur'],
    ['International', 'International', 'International'],
    ['Here & There', 'Here & There', 'Here & There'],
    ['Amateur', 'Amateur', 'Amateur'],
    ['constructor', 'constructor', 'constructor'],
    ['-', '-', '-'],
  ])('%s', async (name, english, german) => {
    expect(localizeCategoryName(name)).toBe(english)
    await activateLocale('de')
    expect(localizeCategoryName(name)).toBe(german)
  })
})

test('names stand where a reader looks for them', () => {
  const names = ['Zypern', 'Österreich', 'Polen', 'Ägypten', 'Brasilien']
  const sorted = ['Ägypten', 'Brasilien', 'Österreich', 'Polen', 'Zypern']
  expect(sortByName(names, (name) => name)).toEqual(sorted)
})

describe('the catalogues', () => {
  const folder = new URL('./catalogues/', import.meta.url)
  const read = (file: string) => JSON.parse(readFileSync(new URL(file, folder), 'utf8'))

  test('hold the marks of a text as plain characters', () => {
    expect(read('en.json').break_point_won).toBe('%1$s\\10break point won')
    expect(read('it.json').abc_activitychooserview_choose_application).toBe("Scelta di un\\'app")
  })

  test('lack no text that a screen shows, but for the known gaps', () => {
    const knownGaps = [
      'abc_search_hint',
      'coach_statistics',
      'head_2_head',
      'header_football_goal_own',
      'header_football_goal_penalty',
      'last_games',
    ]
    for (const file of readdirSync(folder)) {
      const catalogue = read(file)
      const gaps = screenKeys.filter((key) => !catalogue[key] && !knownGaps.includes(key))
      expect([file, gaps]).toEqual([file, []])
    }
    expect(screenKeys.filter((key) => !english[key])).toEqual([])
  })

  test.each(Object.keys(corrections))('have all that the wordings ask for in %s', (locale) => {
    const wordings = Object.values({ ...siblings, ...ownTexts, ...serviceTexts }).join()
    const keys = wordings.match(/[a-z]\w+/g) ?? []
    const known = { ...english, ...corrections[locale] }
    expect(keys.filter((key) => !known[key])).toEqual([])
  })

  const english: Record<string, string> = read('en.json')
  const marksIn = (text = '') => text.match(/%\d+\$[\d.]*[sdf]|%[sd]\b|<\/?b>/g)?.sort() ?? []

  test.each(readdirSync(folder))(
    '%s is whole, and its marks are those of the English texts',
    (file) => {
      const catalogue: Record<string, string> = read(file)
      for (const [key, corrected] of Object.entries(corrections[file.replace('.json', '')] ?? {}))
        if (english[key]) expect(marksIn(corrected)).toEqual(marksIn(english[key]))
      const keys = Object.keys(catalogue)
      expect(keys.filter((key) => !english[key] || !catalogue[key]?.trim())).toEqual([])
      expect(
        keys.filter((key) => `${marksIn(catalogue[key])}` !== `${marksIn(english[key])}`),
      ).toEqual([])
    },
  )
})
