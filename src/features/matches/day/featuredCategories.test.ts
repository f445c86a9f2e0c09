/*
 * Checks which categories are featured for users of different countries, and in which order. The
 * sample holds a category without data, one without a priority and one that is featured only for
 * its own country.
 */
import { expect, test } from 'vitest'
import type { DayCategory } from '#/data/dayCategories'
import { categoryFromJson } from '#/data/records/competition'
import { featuredCategories } from './featuredCategories'

const day = (json: object | null): DayCategory => ({
  category: json && categoryFromJson(json),
  totalEvents: 1,
  uniqueTournamentIds: [],
  liveEvents: null,
})
const categories = [
  day(null),
  day({ name: 'Africa', id: 1466 }),
  day({ name: 'Brazil', id: 13, alpha2: 'BR', priority: 5 }),
  day({ name: 'Iceland', id: 10, alpha2: 'IS', priority: 90 }),
  day({ name: 'Mexico', id: 12, alpha2: 'MX', priority: 7 }),
]

// Iceland leads for "is" despite the lower case, whereas Brazil, featured anyway, keeps its place
// by priority. Africa has no priority, counts as 0 and comes last.
test.each([
  [undefined, ['Mexico', 'Brazil', 'Africa']],
  ['is', ['Iceland', 'Mexico', 'Brazil', 'Africa']],
  ['br', ['Mexico', 'Brazil', 'Africa']],
  ['JP', ['Mexico', 'Brazil', 'Africa']],
])('for somebody in %s: %j', (country, expected) => {
  expect(featuredCategories(categories, country).map(({ category }) => category?.name)).toEqual(
    expected,
  )
})
