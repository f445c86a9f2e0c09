import { flag, integer, type RecordOf, record, required, text } from '../record'

// Each family of answers sends its own selection of these objects' keys, hence several records of
// one kind. Families that agree on all keys share the reader.

export const sportFromJson = record({ name: text, slug: text, id: integer })

export const countryFromJson = record({ alpha2: text, name: text })
export type Country = RecordOf<typeof countryFromJson>

/** Stands for an object whose contents nobody needs. */
export const emptyJsonObjectFromJson = record({})

/** The country or region under which the service groups competitions. */
export const categoryFromJson = record(
  { name: text, id: integer, priority: integer, flag: text, alpha2: text },
  { slug: text, sport: sportFromJson },
)
export const nestedCategoryFromJson = record({
  name: text,
  slug: text,
  sport: sportFromJson,
  id: integer,
  flag: text,
  alpha2: text,
})
export type Category = RecordOf<typeof categoryFromJson>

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
export const nestedUniqueTournamentFromJson = record({
  name: text,
  slug: text,
  primaryColorHex: text,
  secondaryColorHex: text,
  category: nestedCategoryFromJson,
  userCount: integer,
  id: required(integer),
  country: emptyJsonObjectFromJson,
  displayInverseHomeAwayTeams: flag,
})
export const teamDetailsUniqueTournamentFromJson = record({
  name: text,
  slug: text,
  primaryColorHex: text,
  secondaryColorHex: text,
  category: nestedCategoryFromJson,
  userCount: integer,
  hasPerformanceGraphFeature: flag,
  id: integer,
  country: emptyJsonObjectFromJson,
  displayInverseHomeAwayTeams: flag,
})
export type UniqueTournament = RecordOf<typeof uniqueTournamentFromJson>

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
export const nestedTournamentFromJson = record({
  name: text,
  slug: text,
  category: nestedCategoryFromJson,
  uniqueTournament: nestedUniqueTournamentFromJson,
  priority: integer,
  id: integer,
})
export const teamDetailsTournamentFromJson = record({
  name: text,
  slug: text,
  category: nestedCategoryFromJson,
  uniqueTournament: teamDetailsUniqueTournamentFromJson,
  priority: integer,
  id: integer,
})
export type Tournament = RecordOf<typeof tournamentFromJson>
