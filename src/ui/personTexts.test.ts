import { beforeAll, describe, expect, test, vi } from 'vitest'
import { activateLocale } from '../l10n/locale'
import { ageInYears, ageText, marketValueText, transferFeeText } from './personTexts'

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
  ['pt-BR', '250 mil', '7,5 mi'],
  ['hi', '2.5 लाख', '75 लाख'],
] as const)('a market value is written as in %s', async (locale, thousands, millions) => {
  await activateLocale(locale)
  const texts = [250_000, 7_500_000].map((value) => marketValueText(value).replace(/\s/, ' '))
  expect(texts).toEqual([thousands, millions])
  expect(transferFeeText('7.5M €').replace(/\s/, ' ')).toBe(`${millions} €`)
  await activateLocale('en')
})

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
