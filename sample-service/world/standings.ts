import { groupsOf, type Match, seasonMatches } from './matches'
import type { Season } from './seasons'
import type { Stage } from './stages'
import { type Row, type TableKind, tableOf } from './tables'

/** The matches of a stage whose teams are known by now. */
export const matchesOfStage = (season: Season, stage: Stage, now: number): Match[] =>
  seasonMatches(season).filter((match) => match.stage === stage && match.drawnAt <= now)

/** The table of a league or group; for a knock-out stage, one of all who have got there. */
export function standingsOf(season: Season, stage: Stage, now: number, kind?: TableKind): Row[] {
  const matches = matchesOfStage(season, stage, now)
  const isLeague = season.competition.groups === 1
  const teams = isLeague ? season.competition.teams : groupsOf(season)[stage.group - 1]
  const reached = new Set(matches.flatMap(({ home, away }) => [home, away]))
  return tableOf(teams ?? [...reached], matches, now, kind)
}

/** What a place in the table leads to at the end of the season; places count from 1. */
export function zoneOf(stage: Stage, place: number, size: number): string | null {
  const { tier, groups, qualifiers } = stage.competition
  if (stage.group > 0) return place <= qualifiers / groups ? 'Knockout stage' : null
  if (tier === 0) return null
  if (place > size - 3) return 'Relegation'
  if (place === size - 3) return 'Relegation playoffs'
  if (tier === 1) return place <= 4 ? 'Champions Cup' : null
  return place <= 2 ? 'Promotion' : place <= 6 ? 'Promotion playoffs' : null
}
