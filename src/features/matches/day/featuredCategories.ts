/*
 * Picks the known categories out of a day's list and sorts them by falling priority. The user's
 * own country is put in front only if it has matches that day and isn't among them already.
 */
import { isSameCountry } from '#/data/country'
import type { DayCategory } from '#/data/dayCategories'
import { internationalCategories, trendCategories } from '#/data/knownCategories'

const featuredIds = new Set([...internationalCategories, ...trendCategories].map(({ id }) => id))

/** The day's most watched categories, most watched first, led by the user's own country. */
export function featuredCategories(
  categories: readonly DayCategory[],
  country: string | undefined,
): DayCategory[] {
  // The filter makes a new array, so sorting in place leaves the caller's list alone. A null
  // category is looked up as NaN and drops out.
  const featured = categories
    .filter(({ category }) => featuredIds.has(category?.id ?? Number.NaN))
    .sort((a, b) => (b.category?.priority ?? 0) - (a.category?.priority ?? 0))
  const isOwn = ({ category }: DayCategory) => isSameCountry(category?.alpha2, country)
  const own = categories.find(isOwn)
  return own && !featured.some(isOwn) ? [own, ...featured] : featured
}
