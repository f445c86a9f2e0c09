import { answerTo } from './answerTo'
import { keyOf, listOf } from './record'
import { categoryFromJson } from './records/competition'

/** All countries and regions that have football, in no order; asked once. */
export const categories = {
  ...answerTo('/sport/football/categories', (body) =>
    keyOf(body, 'categories', listOf(categoryFromJson)),
  ),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
}
