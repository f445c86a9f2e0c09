import { integer, type RecordOf, record, text } from '../record'
import { countryFromJson } from './competition'

export const cityFromJson = record({ name: text })
export const teamDetailsCityFromJson = cityFromJson
export type City = RecordOf<typeof cityFromJson>

export const stadiumFromJson = record({ name: text, capacity: integer })
export const teamDetailsStadiumFromJson = stadiumFromJson
export type Stadium = RecordOf<typeof stadiumFromJson>

export const venueFromJson = record({
  city: cityFromJson,
  stadium: stadiumFromJson,
  id: integer,
  country: countryFromJson,
})
export const teamDetailsVenueFromJson = venueFromJson
export type Venue = RecordOf<typeof venueFromJson>
