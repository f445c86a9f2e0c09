import { format } from 'date-fns/format'
import { current } from './locale'

/**
 * Writes a date in a date-fns pattern such as "EEE, dd MMM". That is its English form: every other
 * language has the same fields in an order and form of its own.
 */
export function formatDate(date: Date | number, pattern: string): string {
  return current.locale === 'en' ? format(date, pattern) : dateFormat(pattern).format(date)
}

const fields: Record<string, Intl.DateTimeFormatOptions> = {
  EEEE: { weekday: 'long' },
  EEE: { weekday: 'short' },
  dd: { day: 'numeric' },
  MMMM: { month: 'long' },
  MMM: { month: 'short' },
  MM: { month: 'numeric' },
  yyyy: { year: 'numeric' },
  yy: { year: '2-digit' },
  HH: { hour: '2-digit', hourCycle: 'h23' },
  mm: { minute: '2-digit' },
}

const dateFormat = kept((locale, pattern: string) => {
  const options = (pattern.match(/[A-Za-z]+/g) ?? []).map((field) => fields[field])
  const all: Intl.DateTimeFormatOptions = Object.assign({}, ...options)
  // A weekday goes with the name of the month: "2026/12/30水曜日" is no date.
  if (all.weekday && all.month === 'numeric') all.month = 'short'
  return new Intl.DateTimeFormat(locale, all)
})

/**
 * Writes a date that is a day and no moment, such as a birthday: wherever the reader is, it is the
 * day that it is in UTC. The service counts in seconds.
 */
export function formatDay(
  timestamp: number | null | undefined,
  pattern: string,
  missing = '-',
): string {
  return timestamp == null ? missing : formatDate(localDay(timestamp), pattern)
}

function localDay(timestamp: number): Date {
  const day = new Date(timestamp * 1000)
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
}

/** Puts things in the order of their names, as an index in the current language has them. */
export function sortByName<T>(things: readonly T[], nameOf: (thing: T) => string): T[] {
  const { compare } = new Intl.Collator(current.locale)
  return [...things].sort((a, b) => compare(nameOf(a), nameOf(b)))
}

export function formatNumber(value: number, options: Intl.NumberFormatOptions = {}): string {
  return numberFormat(options).format(value)
}

/** Writes a number with so many decimals. */
export const formatDecimals = (value: number, digits: number): string =>
  formatNumber(Number(value.toFixed(digits)), { minimumFractionDigits: digits })

/** Writes a whole number; only English has nothing between its thousands. */
export const formatWhole = (value: number): string =>
  formatNumber(value, { useGrouping: current.locale !== 'en' })

/** Tells how many days from now something is or was, such as "через 3 дня" or "vor 5 Tagen". */
export const formatDaysAhead = (days: number): string => daysFormat({}).format(days, 'day')

const daysFormat = kept((locale) => new Intl.RelativeTimeFormat(locale))

const numberFormat = kept(
  (locale, options: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options),
  'numbers',
)

/**
 * Making a format takes much longer than using it, and a list has one in each row. Scores and
 * minutes have the same digits in every language, so these have them too.
 */
function kept<Form, Format>(
  make: (locale: string, form: Form) => Format,
  language: 'locale' | 'numbers' = 'locale',
): (form: Form) => Format {
  const formats = new Map<string, Format>()
  return (form) => {
    const name = current[language] + JSON.stringify(form)
    const format = formats.get(name) ?? make(`${current[language]}-u-nu-latn`, form)
    formats.set(name, format)
    return format
  }
}
