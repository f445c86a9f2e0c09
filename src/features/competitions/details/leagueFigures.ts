import type { SeasonInfo } from '#/data/competitionSeason'
import { formatDecimals } from '#/l10n/format'

type Counts = Pick<SeasonInfo, 'homeTeamWins' | 'awayTeamWins' | 'draws'>

/** How many matches a season has had; null while that can't be told or there was none. */
const matchesOf = ({ homeTeamWins, awayTeamWins, draws }: Counts) =>
  homeTeamWins === null || awayTeamWins === null || draws === null
    ? null
    : homeTeamWins + awayTeamWins + draws || null

/** Writes figures of a season as shares of its matches, or "-" where one is missing. */
export function leagueFigures(counts: Counts) {
  const matches = matchesOf(counts)
  const write = (count: number | null, text: (count: number, matches: number) => string) =>
    count === null || matches === null ? '-' : text(count, matches)
  return {
    share: (count: number | null) =>
      write(count, (count, matches) => `${Math.round((count / matches) * 100)}%`),
    average: (total: number | null) =>
      write(total, (total, matches) => `${formatDecimals(total / matches, 2)}  (${total})`),
  }
}
