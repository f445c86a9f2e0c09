import { queryOptions } from '@tanstack/react-query'
import { knownCountryCode } from './country'
import { keyOf, listOf } from './record'
import { type UniqueTournament, uniqueTournamentFromJson } from './records/competition'
import { dataOf, path, request } from './request'

const fetchTopTournaments = (code: string, signal?: AbortSignal) =>
  request<readonly UniqueTournament[]>(
    path`/config/top-unique-tournaments/${code.toLowerCase()}/football`,
    (body) => keyOf(body, 'uniqueTournaments', listOf(uniqueTournamentFromJson)),
    [],
    { signal },
  )

/** The competitions that people in the user's country follow most; asked once. */
export const topTournaments = queryOptions({
  queryKey: ['top tournaments'],
  queryFn: async ({ signal }) => dataOf(fetchTopTournaments(await knownCountryCode(), signal)),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
})
