import { eventObject } from '../objects/event'
import { standingsRows } from '../objects/standings'
import { playsIn } from '../world/fixtures'
import { type Season, seasonOf } from '../world/seasons'
import { type Stage, stageWithId } from '../world/stages'
import { matchesOfStage, standingsOf } from '../world/standings'
import { isOver } from '../world/state'
import type { TableKind } from '../world/tables'
import type { Endpoints } from './endpoint'

/** Answers for a stage and one of the seasons of its competition. */
function ofStage<T>(id: string, seasonId: string, answer: (season: Season, stage: Stage) => T) {
  const stage = stageWithId(Number(id))
  const season = seasonOf(Number(seasonId))
  return stage && season?.competition === stage.competition ? answer(season, stage) : null
}

export const isTableKind = (text: string): text is TableKind =>
  text === 'total' || text === 'home' || text === 'away'

/** The last five matches of each team of a stage, by team id, newest first. */
export function teamEvents(season: Season, stage: Stage, now: number) {
  const finished = matchesOfStage(season, stage, now)
    .filter((match) => isOver(match, now))
    .sort((a, b) => b.start - a.start)
  const teams = new Set(finished.flatMap(({ home, away }) => [home, away]))
  return Object.fromEntries(
    [...teams].map((team) => {
      const last = finished.filter((match) => playsIn(team, match)).slice(0, 5)
      return [team.id, last.map((match) => eventObject(match, now))]
    }),
  )
}

/** The table of a league, a group or a knock-out stage. */
export const standingsEndpoints: Endpoints = {
  '/tournament/{id}/season/{seasonId}/standings/{kind}': ({ now }, id, seasonId, kind) =>
    isTableKind(kind)
      ? ofStage(id, seasonId, (season, stage) => ({
          standings: [{ rows: standingsRows(stage, standingsOf(season, stage, now, kind)) }],
        }))
      : null,
  '/tournament/{id}/season/{seasonId}/team-events/total': ({ now }, id, seasonId) =>
    ofStage(id, seasonId, (season, stage) => ({ teamEvents: teamEvents(season, stage, now) })),
}
