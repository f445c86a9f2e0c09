import { flag, integer, type RecordOf, record, required, text } from '../record'
import { playerCountryFromJson, searchCountryFromJson } from './competition'
import { playerDetailsTeamFromJson, teamFromJson } from './team'

export const marketValueFromJson = record({ value: integer, currency: text })
export type SearchMarketValue = RecordOf<typeof marketValueFromJson>

/** A player as a suggestion and on his own page. */
export const playerFromJson = record({
  name: text,
  firstName: text,
  lastName: text,
  slug: text,
  shortName: text,
  team: teamFromJson,
  position: text,
  jerseyNumber: text,
  height: integer,
  preferredFoot: text,
  retired: flag,
  userCount: integer,
  id: integer,
  country: searchCountryFromJson,
  shirtNumber: integer,
  dateOfBirthTimestamp: integer,
  contractUntilTimestamp: integer,
  proposedMarketValue: integer,
  proposedMarketValueRaw: marketValueFromJson,
})
export type SearchPlayer = RecordOf<typeof playerFromJson>

/** A player in the squad of a team. */
export const playerDetailsFromJson = record(
  {
    id: required(integer),
    name: text,
    shortName: text,
    team: playerDetailsTeamFromJson,
    position: text,
    jerseyNumber: text,
    country: playerCountryFromJson,
    shirtNumber: integer,
    dateOfBirthTimestamp: integer,
    contractUntilTimestamp: integer,
    proposedMarketValue: integer,
  },
  {
    slug: text,
    height: integer,
    preferredFoot: text,
    retired: flag,
    userCount: integer,
    deceased: flag,
    proposedMarketValueRaw: marketValueFromJson,
  },
)
export type PlayerDetails = RecordOf<typeof playerDetailsFromJson>

/** What a player did in one match. */
export const playerStatisticsFromJson = record(
  { goals: integer, assists: integer, yellowCards: integer, redCards: integer },
  { penaltyGoals: integer },
)
export type PlayerStatistics = RecordOf<typeof playerStatisticsFromJson>
