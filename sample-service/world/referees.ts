/*
 * Draws a referee for a match by its id; the name hangs on country and number alone, so a number
 * keeps its name.
 */
import type { Country } from './countries'
import type { Match } from './match'
import { nameOf } from './players'
import { Random } from './random'

interface Referee {
  id: number
  name: string
  country: Country
}

/** One of a dozen from the home team's country. */
export function refereeOf({ id, home: { country } }: Match): Referee {
  const number = new Random('referee', id).between(1, 12)
  const { name } = nameOf(country, new Random('referee', country.id, number))
  // Numbers stay below 20, so countries never share an id: 3 and 7 give 67.
  return { id: country.id * 20 + number, name, country }
}
