import type { Match } from './match'
import { matchesOfSeason } from './matches'
import { rememberLast } from './remember'
import type { Season } from './seasons'
import { isOver } from './state'

/** Sums up the finished matches of a season, anew only when there is one more. */
export function seasonReport<T>(
  sumUp: (finished: Match[], now: number, season: Season) => T,
): (season: Season, now: number) => T {
  // A report can hold hundreds of players, so only those asked for last are kept.
  const reports = rememberLast(24, (_): { finished?: number; report?: T } => ({}))
  return (season, now) => {
    const finished = matchesOfSeason(season).filter((match) => isOver(match, now))
    const last = reports(season.id)
    if (last.report === undefined || last.finished !== finished.length) {
      last.finished = finished.length
      last.report = sumUp(finished, now, season)
    }
    return last.report
  }
}
