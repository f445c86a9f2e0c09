import type { JsonObject, Reader } from '../record'
import {
  countryFromJson,
  emptyJsonObjectFromJson,
  nestedCategoryFromJson,
  nestedTournamentFromJson,
  nestedUniqueTournamentFromJson,
  sportFromJson,
  teamDetailsTournamentFromJson,
  teamDetailsUniqueTournamentFromJson,
} from './competition'
import { marketValueFromJson, playerFromJson } from './player'
import { seasonFromJson } from './season'
import { promotionFromJson } from './standings'
import { managerFromJson, teamColorsFromJson, teamDetailsFromJson, teamFromJson } from './team'
import { cityFromJson, stadiumFromJson, venueFromJson } from './venue'

/**
 * A record has the keys of the service in their order, null where empty, so reading it again
 * gives the object to write, without anything that was added to the record.
 */
const writer =
  <T extends JsonObject>(read: Reader<T>) =>
  (record: T): JsonObject =>
    read(record)

export const sportToJson = writer(sportFromJson)
export const countryToJson = writer(countryFromJson)
export const categoryToJson = writer(nestedCategoryFromJson)
export const uniqueTournamentToJson = writer(nestedUniqueTournamentFromJson)
export const tournamentToJson = writer(nestedTournamentFromJson)
export const teamDetailsCategoryToJson = writer(nestedCategoryFromJson)
export const teamDetailsUniqueTournamentToJson = writer(teamDetailsUniqueTournamentFromJson)
export const teamDetailsTournamentToJson = writer(teamDetailsTournamentFromJson)
export const emptyObjectToJson = writer(emptyJsonObjectFromJson)
export const seasonToJson = writer(seasonFromJson)
export const cityToJson = writer(cityFromJson)
export const stadiumToJson = writer(stadiumFromJson)
export const venueToJson = writer(venueFromJson)
export const teamColorsToJson = writer(teamColorsFromJson)
export const managerToJson = writer(managerFromJson)
export const teamToJson = writer(teamFromJson)
export const teamDetailsToJson = writer(teamDetailsFromJson)
export const marketValueToJson = writer(marketValueFromJson)
export const playerToJson = writer(playerFromJson)
export const promotionToJson = writer(promotionFromJson)
