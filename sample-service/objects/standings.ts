import type { Stage } from '../world/stages'
import { zoneOf } from '../world/standings'
import type { Row } from '../world/tables'
import { shortTeam } from './team'

const zones = [
  'Champions Cup',
  'Knockout stage',
  'Promotion',
  'Promotion playoffs',
  'Relegation playoffs',
  'Relegation',
]

function promotionObject(stage: Stage, place: number, size: number) {
  const text = zoneOf(stage, place, size)
  return text ? { promotion: { text, id: zones.indexOf(text) + 1 } } : {}
}

/** Rows in the order of the table. */
export const standingsRows = (stage: Stage, rows: Row[]) =>
  rows.map((row, index) => ({
    id: row.team.id,
    team: shortTeam(row.team),
    position: index + 1,
    matches: row.matches,
    wins: row.wins,
    draws: row.draws,
    losses: row.losses,
    scoresFor: row.scored,
    scoresAgainst: row.conceded,
    points: row.points,
    ...promotionObject(stage, index + 1, rows.length),
  }))
