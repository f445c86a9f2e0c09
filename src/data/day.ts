import { format } from 'date-fns/format'
import { parseISO } from 'date-fns/parseISO'
import type { Event } from './records/event'

/** A day as the service writes it, "2026-12-31": also what two days are compared by. */
export const dayOf = (date: number | Date) => format(date, 'yyyy-MM-dd')

/** Whether a match belongs to a day: the user's own time zone decides. */
export const isOn = (day: string, { startTimestamp }: Event) =>
  startTimestamp !== null && dayOf(startTimestamp * 1000) === day

/** How far a day of the phone is from the same date in Greenwich, in seconds: 32400 in Tokyo. */
export const offsetOn = (day: string) => parseISO(day).getTimezoneOffset() * -60

/** The offset that every service knows. */
export const usualOffset = -18_000
