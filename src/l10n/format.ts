import { format } from 'date-fns/format'
import { current } from './locale'

/** Writes a date in the current language, in a date-fns pattern such as "EEE, dd MMM". */
export function formatDate(date: Date | number, pattern: string): string {
  // In many languages a short month ends with a dot by itself.
  return format(date, pattern, { locale: current.dates }).replace('..', '.')
}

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

export function formatNumber(value: number, options?: Intl.NumberFormatOptions): string {
  return new Intl.NumberFormat(current.locale, options).format(value)
}
