import { flag, integer, type RecordOf, record, required, text } from '../record'

// Each family of answers sends its own selection of these objects' keys, hence several records of
// one kind. Families that agree on all keys share the reader.

export const sportFromJson = record({ name: text, slug: text, id: integer })
export const searchSportFromJson = sportFromJson
export const teamDetailsSportFromJson = sportFromJson
export const newcomerTeamSportFromJson = record({ id: integer }, { name: text, slug: text })
export type Sport = RecordOf<typeof sportFromJson>

export const countryFromJson = record({ alpha2: text, name: text })
export const searchCountryFromJson = countryFromJson
export const teamDetailsCountryFromJson = countryFromJson
export const playerCountryFromJson = record({ alpha2: text }, { name: text })
export type Country = RecordOf<typeof countryFromJson>

/** Stands for an object whose contents nobody needs. */
export const emptyJsonObjectFromJson = record({})
export const uniqueTournamentCountryFromJson = emptyJsonObjectFromJson
export type EmptyJsonObject = RecordOf<typeof emptyJsonObjectFromJson>

/** The country or region under which the service groups competitions. */
export const categoryFromJson = record(
  { name: text, id: integer, priority: integer, flag: text, alpha2: text },
  { slug: text, sport: sportFromJson },
)
export const statisticsCategoryFromJson = record(
  { id: integer },
  { name: text, slug: text, flag: text, alpha2: text },
)
export const searchCategoryFromJson = record({
  name: text,
  slug: text,
  sport: sportFromJson,
  id: integer,
  flag: text,
  alpha2: text,
})
export const teamDetailsCategoryFromJson = searchCategoryFromJson
export type Category = RecordOf<typeof categoryFromJson>
export type SearchCategory = RecordOf<typeof searchCategoryFromJson>

/** A competition as it continues from season to season. */
export const uniqueTournamentFromJson = record(
  { name: text, id: integer, hasEventPlayerStatistics: flag },
  {
    slug: text,
    primaryColorHex: text,
    secondaryColorHex: text,
    category: categoryFromJson,
    userCount: integer,
    crowdsourcingEnabled: flag,
    displayInverseHomeAwayTeams: flag,
    hasPerformanceGraphFeature: flag,
  },
)
export const statisticsUniqueTournamentFromJson = record(
  { id: integer },
  {
    name: text,
    slug: text,
    primaryColorHex: text,
    secondaryColorHex: text,
    category: statisticsCategoryFromJson,
    userCount: integer,
    displayInverseHomeAwayTeams: flag,
  },
)
export const nestedUniqueTournamentFromJson = record({
  name: text,
  slug: text,
  primaryColorHex: text,
  secondaryColorHex: text,
  category: searchCategoryFromJson,
  userCount: integer,
  id: required(integer),
  country: uniqueTournamentCountryFromJson,
  displayInverseHomeAwayTeams: flag,
})
export const teamDetailsUniqueTournamentFromJson = record({
  name: text,
  slug: text,
  primaryColorHex: text,
  secondaryColorHex: text,
  category: teamDetailsCategoryFromJson,
  userCount: integer,
  hasPerformanceGraphFeature: flag,
  id: integer,
  country: emptyJsonObjectFromJson,
  displayInverseHomeAwayTeams: flag,
})
export type UniqueTournament = RecordOf<typeof uniqueTournamentFromJson>
export type SearchUniqueTournament = RecordOf<typeof nestedUniqueTournamentFromJson>
export type TeamDetailsUniqueTournament = RecordOf<typeof teamDetailsUniqueTournamentFromJson>

/** The league, group or stage of a competition to which a match or a team belongs. */
export const tournamentFromJson = record(
  {
    name: text,
    category: categoryFromJson,
    uniqueTournament: uniqueTournamentFromJson,
    id: integer,
  },
  { slug: text, priority: integer, competitionType: integer },
)
export const statisticsTournamentFromJson = record(
  { id: integer },
  {
    name: text,
    slug: text,
    category: statisticsCategoryFromJson,
    uniqueTournament: statisticsUniqueTournamentFromJson,
    priority: integer,
  },
)
export const searchTournamentFromJson = record({
  name: text,
  slug: text,
  category: searchCategoryFromJson,
  uniqueTournament: nestedUniqueTournamentFromJson,
  priority: integer,
  id: integer,
})
export const teamDetailsTournamentFromJson = record({
  name: text,
  slug: text,
  category: teamDetailsCategoryFromJson,
  uniqueTournament: teamDetailsUniqueTournamentFromJson,
  priority: integer,
  id: integer,
})
export type Tournament = RecordOf<typeof tournamentFromJson>
export type SearchTournament = RecordOf<typeof searchTournamentFromJson>
export type TeamDetailsTournament = RecordOf<typeof teamDetailsTournamentFromJson>
