import { format } from 'date-fns/format'
import { current } from './locale'

/** Writes a date in the current language, in a date-fns pattern such as "EEE, dd MMM". */
export function formatDate(date: Date | number, pattern: string): string {
  return format(date, pattern, { locale: current.dates })
}

export function formatNumber(value: number, options?: Intl.NumberFormatOptions): string {
  return new Intl.NumberFormat(current.locale, options).format(value)
}
