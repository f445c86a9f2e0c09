import { answerTo } from './answerTo'
import { anyObject, integer, type JsonObject, keyOf, listOf, record, text } from './record'
import { countryFromJson, nestedCategoryFromJson, sportFromJson } from './records/competition'
import { path } from './request'

const teamFromJson = record({
  id: integer,
  name: text,
  country: countryFromJson,
  sport: sportFromJson,
})

/** What each kind of result shows and keeps. */
const readers = {
  team: teamFromJson,
  player: record({
    id: integer,
    name: text,
    shortName: text,
    jerseyNumber: text,
    country: countryFromJson,
    team: teamFromJson,
  }),
  uniqueTournament: record({ id: integer, name: text, category: nestedCategoryFromJson }),
  manager: record({ id: integer, name: text }),
}
type Kind = keyof typeof readers

export type SearchResult = {
  [Type in Kind]: { type: Type; entity: ReturnType<(typeof readers)[Type]> }
}[Kind]

const isKnown = (type: unknown): type is Kind => Object.hasOwn(readers, String(type))

/** Null for a kind that the app has no page for. */
const resultFromJson = (json: unknown) => {
  const { type, entity } = anyObject(json)
  return isKnown(type) ? ({ type, entity: readers[type](entity) } as SearchResult) : null
}

const football = 'Football'

/** A result says by itself, by its team or by its category which sport it belongs to. */
function sportOf({ type, entity }: SearchResult) {
  if (type === 'team') return entity.sport?.name
  if (type === 'player') return entity.team?.sport?.name
  return (type === 'uniqueTournament' && entity.category?.sport?.name) || football
}

const isShown = (result: SearchResult | null): result is SearchResult =>
  !!result && sportOf(result) === football

const readResults = (body: JsonObject) =>
  keyOf(body, 'results', listOf(resultFromJson)).filter(isShown)

/** What most people look for. */
export const searchSuggestions = answerTo('/search/suggestions/default', readResults)

export const searchResults = (query: string) =>
  answerTo(path`/search/all?q=${query}&page=0`, readResults)
