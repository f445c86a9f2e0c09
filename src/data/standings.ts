import { queryOptions } from '@tanstack/react-query'
import { type JsonObject, keyOf, listOf, mapOf, record, required } from './record'
import { eventFromJson } from './records/event'
import { standingsRowFromJson } from './records/standings'
import { dataOf, path, request } from './request'

/** Counts all matches of a season, or only those that the teams played at home or away. */
export type StandingsKind = 'total' | 'home' | 'away'

const standingsFromJson = required(listOf(record({ rows: required(listOf(standingsRowFromJson)) })))

function firstRows(body: JsonObject) {
  const [first] = keyOf(body, 'standings', standingsFromJson)
  if (!first) throw new TypeError('No standings')
  return first.rows
}

const seasonQuery = <T>(
  tournamentId: number,
  seasonId: number,
  name: string,
  read: (body: JsonObject) => T,
) =>
  queryOptions({
    queryKey: ['standings', tournamentId, seasonId, name],
    queryFn: ({ signal }) => {
      const season = path`/tournament/${tournamentId}/season/${seasonId}`
      return dataOf(request<T | null>(`${season}/${name}`, read, null, { signal }))
    },
    staleTime: 0,
  })

/** The table of a league or of a cup's group. */
export const seasonStandings = (tournamentId: number, seasonId: number, kind: StandingsKind) =>
  seasonQuery(tournamentId, seasonId, `standings/${kind}`, firstRows)

/** The last matches of each team of a tournament, by the team's id. */
export const seasonTeamEvents = (tournamentId: number, seasonId: number) =>
  seasonQuery(tournamentId, seasonId, 'team-events/total', (body) =>
    keyOf(body, 'teamEvents', teamEventsFromJson),
  )

export const teamEventsFromJson = mapOf(listOf(eventFromJson))
export type TeamEvents = ReturnType<typeof teamEventsFromJson>
