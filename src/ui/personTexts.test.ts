import { beforeAll, describe, expect, test, vi } from 'vitest'
import { activateLocale } from '#/l10n/locale'
import { ageInYears, ageText, eurosText, marketValueText, transferFeeText } from './personTexts'

beforeAll(() => {
  vi.stubGlobal('document', { documentElement: {} })
  return () => vi.unstubAllGlobals()
})

test.each([
  [null, '- -'],
  [0, '- -'],
  [9_999, '9999'],
  [10_000, '10K'],
  [999_499, '999K'],
  [1_000_000, '1 M'],
  [7_500_000, '7.5 M'],
  [45_000_000, '45 M'],
])('a market value of %s reads %s', (value, expected) => {
  expect(marketValueText(value)).toBe(expected)
})

test.each([
  ['de', '250.000', '7,5 Mio.', '7,5 Mio. €', '32 Jahre'],
  ['hi', '2.5 लाख', '75 लाख', '€75 लाख', '32 वर्ष'],
  ['pt-BR', '250 mil', '7,5 mi', '€ 7,5 mi', '32 anos'],
  ['ru', '250 тыс.', '7,5 млн', '7,5 млн €', '32 года'],
  ['ja', '25万', '750万', '€750万', '32歳'],
] as const)(
  'values and ages are written as in %s',
  async (locale, thousands, millions, euros, age) => {
    await activateLocale(locale)
    const texts = [250_000, 7_500_000].map((value) => marketValueText(value).replace(/\s/g, ' '))
    expect(texts).toEqual([thousands, millions])
    for (const text of [eurosText(7_500_000), transferFeeText('7.5M €')]) {
      expect(text.replace(/\s/g, ' ')).toBe(euros)
    }
    const birth = new Date()
    birth.setUTCFullYear(birth.getUTCFullYear() - 32, 0, 1)
    expect(ageText(birth.getTime() / 1000)).toBe(age)
    await activateLocale('en')
  },
)

describe('an age', () => {
  const birth = Date.UTC(1994, 4, 20) / 1000

  test.each([
    [new Date(2024, 4, 19, 23, 59), 29],
    [new Date(2024, 4, 20), 30],
    [new Date(2024, 4, 20, 23, 59), 30],
    [new Date(2024, 11, 1), 30],
    [new Date(2025, 1, 28), 30],
  ])('on %s is %s', (today, age) => {
    expect(ageInYears(birth, today)).toBe(age)
  })

  test('is unknown without a date', () => {
    expect(ageInYears(null)).toBeNull()
    expect(ageText(undefined)).toBe('-')
  })
})
