import type { Country } from './countries'
import { spread } from './random'
import { remember } from './remember'
import type { Team } from './teams'
import { hour, minute } from './time'

/**
 * How sought after each hour of the day (UTC) is. Few countries are awake while Europe and America
 * sleep, so they play then: this keeps about twenty matches live at any time.
 */
// biome-ignore format: the hours of a day
const hourWeights = [41, 39, 46, 58, 70, 100, 94, 57, 30, 10, 9, 9, 9, 9, 8, 8, 8, 8, 8, 8, 9, 10, 28, 42]

/** Kick-off is from 10:00 to 22:45 where the home team lives. */
const kickOffHours = Array.from({ length: 13 }, (_, i) => 10 + i)

/** For each of a country's kick-off hours, the share of matches that start in it or before. */
const sharesOf = remember(({ utcOffset }: Country): number[] => {
  const weights = kickOffHours.map(
    (local) => hourWeights[(24 + Math.floor(local - utcOffset)) % 24] ?? 0,
  )
  const total = weights.reduce((sum, weight) => sum + weight)
  let passed = 0
  return weights.map((weight) => {
    passed += weight
    return passed / total
  })
})

/** `midnight` starts the day in Greenwich that is played on where the home team lives. */
export function kickOff(id: number, { country }: Team, midnight: number): number {
  const share = spread(id)
  const place = sharesOf(country).findIndex((upTo) => share < upTo)
  const quarter = [0, 0, 15, 30, 45][id % 5] ?? 0
  return midnight + ((kickOffHours[place] ?? 20) - country.utcOffset) * hour + quarter * minute
}
