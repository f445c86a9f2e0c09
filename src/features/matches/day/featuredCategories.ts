import { isSameCountry } from '../../../data/country'
import type { DayCategory } from '../../../data/dayCategories'

/** World, the continents, then the countries whose football is watched everywhere. */
const featuredIds = new Set([
  1468, 1465, 1470, 1467, 1466, 1469, 1471, 1, 32, 30, 31, 7, 13, 48, 26, 12, 310,
])

/** The day's most watched categories, most watched first, led by the user's own country. */
export function featuredCategories(
  categories: readonly DayCategory[],
  country: string | undefined,
): DayCategory[] {
  const featured = categories
    .filter(({ category }) => featuredIds.has(category?.id ?? Number.NaN))
    .sort((a, b) => (b.category?.priority ?? 0) - (a.category?.priority ?? 0))
  const isOwn = ({ category }: DayCategory) => isSameCountry(category?.alpha2, country)
  const own = categories.find(isOwn)
  return own && !featured.some(isOwn) ? [own, ...featured] : featured
}
