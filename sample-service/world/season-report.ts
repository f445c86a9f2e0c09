import { type Match, matchesOfSeason } from './matches'
import { remember } from './remember'
import type { Season } from './seasons'
import { isOver } from './state'

/** Sums up the finished matches of a season, anew only when there is one more. */
export function seasonReport<T>(
  sumUp: (finished: Match[], now: number, season: Season) => T,
): (season: Season, now: number) => T {
  const reports = remember((_: Season): { finished?: number; report?: T } => ({}))
  return (season, now) => {
    const finished = matchesOfSeason(season).filter((match) => isOver(match, now))
    const last = reports(season)
    if (last.report === undefined || last.finished !== finished.length) {
      last.finished = finished.length
      last.report = sumUp(finished, now, season)
    }
    return last.report
  }
}
