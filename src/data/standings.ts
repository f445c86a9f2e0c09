import { answerTo } from './answerTo'
import { type JsonObject, keyOf, listOf, record, required } from './record'
import { teamEventsFromJson } from './records/event'
import { standingsRowsFromJson } from './records/standings'
import { path } from './request'

/** Counts all matches of a season, or only those that the teams played at home or away. */
export type StandingsKind = 'total' | 'home' | 'away'

const standingsFromJson = required(listOf(record({ rows: required(standingsRowsFromJson) })))

function firstRows(body: JsonObject) {
  const [first] = keyOf(body, 'standings', standingsFromJson)
  if (!first) throw new TypeError('No standings')
  return first.rows
}

const seasonPath = (tournamentId: number, seasonId: number) =>
  path`/tournament/${tournamentId}/season/${seasonId}`

/** The table of a league or of a cup's group. */
export const seasonStandings = (tournamentId: number, seasonId: number, kind: StandingsKind) => ({
  ...answerTo(`${seasonPath(tournamentId, seasonId)}/standings/${kind}`, firstRows),
  staleTime: 0,
})

/** The last matches of each team of a tournament, by the team's id. */
export const seasonTeamEvents = (tournamentId: number, seasonId: number) => ({
  ...answerTo(`${seasonPath(tournamentId, seasonId)}/team-events/total`, (body) =>
    keyOf(body, 'teamEvents', teamEventsFromJson),
  ),
  staleTime: 0,
})
