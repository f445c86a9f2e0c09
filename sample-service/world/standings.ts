import type { Match } from './match'
import { matchesOfSeason } from './matches'
import { groupsOf } from './round-robin'
import type { Season } from './seasons'
import { type Stage, stagesOf } from './stages'
import { type Row, type TableKind, tableOf } from './tables'
import type { Team } from './teams'

/** Where a team starts a season: its group, its league, or the first round of a cup. */
export function stageOfTeam(team: Team, season: Season): Stage | undefined {
  const { competition } = season
  const group = groupsOf(season).findIndex((teams) => teams.includes(team))
  return stagesOf(competition)[competition.groups > 1 ? group + 1 : 0]
}

/** The matches of a stage whose teams are known by now. */
export const matchesOfStage = (season: Season, stage: Stage, now: number): Match[] =>
  matchesOfSeason(season).filter((match) => match.stage === stage && match.drawnAt <= now)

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
