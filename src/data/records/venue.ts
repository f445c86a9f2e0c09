import { integer, record, text } from '../record'
import { countryFromJson } from './competition'

export const cityFromJson = record({ name: text })

export const stadiumFromJson = record({ name: text, capacity: integer })

export const venueFromJson = record({
  city: cityFromJson,
  stadium: stadiumFromJson,
  id: integer,
  country: countryFromJson,
})
