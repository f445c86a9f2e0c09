import { queryOptions } from '@tanstack/react-query'
import { knownCountryCode } from './country'
import { integer, keyOf, listOf, type RecordOf, record, text } from './record'
import { path, request } from './request'

const suggestionFromJson = record({ id: integer, name: text, shortName: text })
export type FollowSuggestion = RecordOf<typeof suggestionFromJson>

type Kind = 'players' | 'teams'

const fetchPage = (kind: Kind, code: string, page: number, signal: AbortSignal) =>
  request<readonly FollowSuggestion[]>(
    path`/config/follow-suggestions/${kind}/${code}/sport/football/${page}`,
    (body) => keyOf(body, kind, listOf(suggestionFromJson)),
    [],
    { signal },
  )

/** Whom people in the user's country follow. There are two pages; one is better than none. */
export const followSuggestions = (kind: Kind) =>
  queryOptions({
    queryKey: ['follow suggestions', kind],
    queryFn: async ({ signal }) => {
      const code = (await knownCountryCode()).toLowerCase()
      const pages = await Promise.all([0, 1].map((page) => fetchPage(kind, code, page, signal)))
      const suggestions = pages.flatMap(({ data }) => data)
      const failed = pages.find(({ isError }) => isError)
      if (failed && !suggestions.length) throw new Error(failed.message)
      return suggestions
    },
  })
