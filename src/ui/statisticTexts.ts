import type { Statistics } from '#/data/records/statistics'
import { formatDecimals } from '#/l10n/format'

/** Writes one of the figures of a season, or "-" where it can't be told. */
export type WriteStatistic = (statistics: Statistics, key: string) => string

export const missing = '-'

const decimals = (value: number, digits: number) =>
  Number.isFinite(value) ? formatDecimals(value, digits) : missing

export const total: WriteStatistic = (all, key) => `${all[key] ?? missing}`

export const rounded =
  (digits: number): WriteStatistic =>
  (all, key) =>
    decimals(all[key] ?? Number.NaN, digits)

/** With what stands behind each number, such as a per cent sign. */
export const withUnit =
  (unit: string): WriteStatistic =>
  (all, key) =>
    all[key] === undefined ? missing : rounded(1)(all, key) + unit

/** Spread over the matches in which it came about: those of a team, or those that a player was in. */
export const perMatchWith =
  (digits: number): WriteStatistic =>
  (all, key) =>
    decimals((all[key] ?? Number.NaN) / (all.appearances ?? all.matches ?? Number.NaN), digits)

export const perMatch = perMatchWith(1)

/** The same figure under another key. */
export const as =
  (key: string, write: WriteStatistic): WriteStatistic =>
  (all) =>
    write(all, key)

/** How many came of how many tries, such as "4/5". */
export const outOf =
  (tries: string): WriteStatistic =>
  (all, key) =>
    all[key] === undefined ? missing : `${all[key]}/${total(all, tries)}`

/** Per match, with the share that succeeded, such as "52.3  (87%)". */
export const withShare =
  (percentage: string): WriteStatistic =>
  (all, key) =>
    perMatch(all, key) +
    (all[percentage] === undefined ? '' : `  (${rounded(0)(all, percentage)}%)`)
