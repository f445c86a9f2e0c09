import { flag, integer, type RecordOf, record, text, timestamp } from '../record'
import { countryFromJson } from './competition'
import { teamFromJson } from './team'

export const marketValueFromJson = record({ value: integer, currency: text })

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
  country: countryFromJson,
  shirtNumber: integer,
  dateOfBirthTimestamp: timestamp,
  contractUntilTimestamp: timestamp,
  proposedMarketValue: integer,
  proposedMarketValueRaw: marketValueFromJson,
})
export type Player = RecordOf<typeof playerFromJson>

/** What a player did in one match. */
export const playerStatisticsFromJson = record(
  { goals: integer, assists: integer, yellowCards: integer, redCards: integer },
  { penaltyGoals: integer },
)
export type PlayerStatistics = RecordOf<typeof playerStatisticsFromJson>
