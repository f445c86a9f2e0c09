import { answerTo } from './answerTo'
import { type CompetitionSeason, seasonPath } from './competitionSeason'
import { integer, type JsonObject, keyOf, listOf, mapOf, record, required, text } from './record'
import { teamEventsFromJson } from './records/event'
import { standingsRowsFromJson } from './records/standings'
import { resultsRefresh } from './refreshEvery'
import { path } from './request'

/** Counts all matches of a season, or only those that the teams played at home or away. */
export type StandingsKind = 'total' | 'home' | 'away'

const standingsFromJson = required(listOf(record({ rows: required(standingsRowsFromJson) })))

function firstRows(body: JsonObject) {
  const [first] = keyOf(body, 'standings', standingsFromJson)
  if (!first) throw new TypeError('No standings')
  return first.rows
}

const tournamentPath = (tournamentId: number, seasonId: number) =>
  path`/tournament/${tournamentId}/season/${seasonId}`

/** The table of a league or of a cup's group. */
export const seasonStandings = (tournamentId: number, seasonId: number, kind: StandingsKind) => ({
  ...answerTo(`${tournamentPath(tournamentId, seasonId)}/standings/${kind}`, firstRows),
  ...resultsRefresh,
})

/** The last matches of each team of a tournament, by the team's id. */
export const seasonTeamEvents = (tournamentId: number, seasonId: number) => ({
  ...answerTo(`${tournamentPath(tournamentId, seasonId)}/team-events/total`, (body) =>
    keyOf(body, 'teamEvents', teamEventsFromJson),
  ),
  ...resultsRefresh,
})

const standingsGroupFromJson = record({
  name: text,
  tournament: record({ id: integer }),
  rows: required(standingsRowsFromJson),
})

/** The table of a league, or one for each group of a cup. */
export const groupStandings = (season: CompetitionSeason, kind: StandingsKind) => ({
  ...answerTo(`${seasonPath(season)}/standings/${kind}`, (body) =>
    keyOf(body, 'standings', listOf(standingsGroupFromJson)),
  ),
  ...resultsRefresh,
})

/** The last matches of each team, by the id of the group's tournament and the team's own. */
export const groupTeamEvents = (season: CompetitionSeason) => ({
  ...answerTo(`${seasonPath(season)}/team-events/total`, (body) =>
    keyOf(body, 'tournamentTeamEvents', mapOf(teamEventsFromJson)),
  ),
  ...resultsRefresh,
})
