import type { Match } from './match'
import { resultOf } from './result'
import { isOver } from './state'
import type { Team } from './teams'

export interface Row {
  team: Team
  matches: number
  wins: number
  draws: number
  losses: number
  scored: number
  conceded: number
  points: number
}

export type TableKind = 'total' | 'home' | 'away'

function enter(row: Row | undefined, scored: number, conceded: number) {
  if (!row) return
  row.matches++
  row.scored += scored
  row.conceded += conceded
  if (scored > conceded) row.wins++
  else if (scored === conceded) row.draws++
  else row.losses++
  row.points = row.wins * 3 + row.draws
}

/** The table that the matches finished by now make, best team first. */
export function tableOf(
  teams: Team[],
  matches: Match[],
  now: number,
  kind: TableKind = 'total',
): Row[] {
  const rows = new Map(
    teams.map((team) => [
      team,
      { team, matches: 0, wins: 0, draws: 0, losses: 0, scored: 0, conceded: 0, points: 0 },
    ]),
  )
  for (const match of matches) {
    if (!isOver(match, now)) continue
    const { homeGoals, awayGoals } = resultOf(match)
    if (kind !== 'away') enter(rows.get(match.home), homeGoals, awayGoals)
    if (kind !== 'home') enter(rows.get(match.away), awayGoals, homeGoals)
  }
  const lead = ({ scored, conceded }: Row) => scored - conceded
  return [...rows.values()].sort(
    (a, b) =>
      b.points - a.points ||
      lead(b) - lead(a) ||
      b.scored - a.scored ||
      a.team.name.localeCompare(b.team.name),
  )
}
