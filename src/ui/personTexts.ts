import { formatNumber } from '#/l10n/format'
import { current } from '#/l10n/locale'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'

/** What a player is worth in euros: "250K" or "7.5 M", and in other languages as one writes it there. */
export function marketValueText(value: number | null | undefined): string {
  if (!value) return '- -'
  if (value < 10_000) return String(value)
  if (current.locale !== 'en') {
    return formatNumber(value, { notation: 'compact', maximumFractionDigits: 1 })
  }
  if (value < 1_000_000) return `${Math.round(value / 1000)}K`
  const millions = value / 1_000_000
  const digits = Number.isInteger(millions) ? 0 : 1
  const options = { minimumFractionDigits: digits, maximumFractionDigits: digits }
  return `${formatNumber(millions, options)} M`
}

/** What a player is worth, with the sign of the euro where the language has it. */
export function eurosText(value: number | null | undefined): string {
  if (!value || current.locale === 'en') return `€ ${marketValueText(value)}`
  return formatNumber(value, {
    style: 'currency',
    currency: 'EUR',
    currencyDisplay: 'narrowSymbol',
    notation: 'compact',
    minimumFractionDigits: 0,
    maximumFractionDigits: 1,
  })
}

/** What a transfer cost, which the service says as "45M €", "Free" or "Loan". */
export function transferFeeText(said: string | null): string {
  const [, amount, unit] = said?.match(/^([\d.]+)([KM]) €$/) ?? []
  if (!amount || current.locale === 'en') return translated(said)
  return eurosText(Number(amount) * (unit === 'K' ? 1_000 : 1_000_000))
}

/** How old somebody is today where the reader is; nothing without a date of birth. */
export function ageInYears(birth: number | null | undefined, now = new Date()): number | null {
  if (birth == null) return null
  const born = new Date(birth * 1000)
  const months = now.getMonth() - born.getUTCMonth()
  const isBeforeBirthday = months < 0 || (months === 0 && now.getDate() < born.getUTCDate())
  return now.getFullYear() - born.getUTCFullYear() - (isBeforeBirthday ? 1 : 0)
}

/** An age as it is read, such as "29 yrs". */
export function ageText(birth: number | null | undefined): string {
  const age = ageInYears(birth)
  if (age === null) return '-'
  if (current.locale === 'en') return `${age} ${text('years_short')}`
  const years = formatNumber(age, { style: 'unit', unit: 'year', unitDisplay: 'long' })
  // Japanese and Chinese have a word of its own for the years of a life.
  return years.replace(/ ?年/, text('years_short'))
}
