import { queryOptions } from '@tanstack/react-query'
import { anyList, anyObject, keyOf, listOf } from './record'
import { type UniqueTournament, uniqueTournamentFromJson } from './records/competition'
import { dataOf, path, request } from './request'

/** The service groups them; only its first group counts. */
export const fetchCategoryUniqueTournaments = (categoryId: number, signal?: AbortSignal) =>
  request<readonly UniqueTournament[]>(
    path`/category/${categoryId}/unique-tournaments`,
    (body) => {
      const [firstGroup] = keyOf(body, 'groups', anyList)
      return keyOf(anyObject(firstGroup), 'uniqueTournaments', listOf(uniqueTournamentFromJson))
    },
    [],
    { signal },
  )

/** The competitions of a country or region. */
export const categoryUniqueTournaments = (categoryId: number) =>
  queryOptions({
    queryKey: ['category', categoryId, 'unique-tournaments'],
    queryFn: ({ signal }) => dataOf(fetchCategoryUniqueTournaments(categoryId, signal)),
  })
