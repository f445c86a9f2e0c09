/*
 * Loads the categories of one day and shows them twice: a featured selection on top, then the full
 * list by name, with top tournaments between. The user's country comes from a query of its own and
 * only affects the selection, so the list doesn't wait for it. Pulling to refresh reloads the day
 * that is shown.
 */
import { useQuery } from '@tanstack/react-query'
import { memo, type ReactNode, useCallback, useMemo } from 'react'
import { countryCode } from '#/data/country'
import { type DayCategory, dayCategories, refreshDay } from '#/data/dayCategories'
import { sortByName } from '#/l10n/format'
import { text } from '#/l10n/text'
import { categoryName } from '#/ui/CategoryLine'
import { Guard } from '#/ui/Guard'
import { Loaded } from '#/ui/Loaded'
import { BuzzerTilesStrip } from '#/ui/match/BuzzerTilesStrip'
import { Scroller } from '#/ui/page/Scroller'
import { TopTournamentsStrip } from '#/ui/TopTournamentsStrip'
import { CategoryRow } from './CategoryRow'
import styles from './DayCategoriesList.module.css'
import { featuredCategories } from './featuredCategories'

/** All matches of a day, by country and region: the most watched ones first, then from A to Z. */
export const DayCategoriesList = memo(function DayCategoriesList({ day }: { day: string }) {
  const query = useQuery(dayCategories(day))
  // Undefined until it is known; the featured rows then simply lack the user's own country and are
  // worked out again when it arrives.
  const { data: country } = useQuery(countryCode)
  // Keeps the same function until the day changes.
  const refresh = useCallback(() => refreshDay(day), [day])
  return (
    <Scroller onRefresh={refresh}>
      <BuzzerTilesStrip />
      <Loaded query={query}>
        {(categories) => <Categories categories={categories} country={country} day={day} />}
      </Loaded>
    </Scroller>
  )
})

interface CategoriesProps {
  categories: readonly DayCategory[]
  country: string | undefined
  day: string
}

function Categories({ categories, country, day }: CategoriesProps) {
  // Sorting by displayed name is repeated only for new categories, not when just the country
  // arrives. The featured rows start from this order too, so equal priorities stay alphabetical.
  const sorted = useMemo(
    () => sortByName(categories, ({ category }) => categoryName(category)),
    [categories],
  )
  return (
    <>
      <Section title={text('TREND COMPETITIONS')}>
        {rowsOf(featuredCategories(sorted, country), day)}
      </Section>
      <TopTournamentsStrip />
      <Section title={`${text('competitions')} [A-Z]`}>
        <div className={styles.all}>{rowsOf(sorted, day)}</div>
      </Section>
    </>
  )
}

/**
 * A category can be null and then has no id; its position serves as the key. A featured category
 * has a row in both sections, which is fine, as keys need to be unique only among siblings.
 */
const rowsOf = (categories: readonly DayCategory[], day: string) =>
  categories.map((each, index) => (
    <Guard key={each.category?.id ?? `nameless ${index}`}>
      <CategoryRow {...each} day={day} />
    </Guard>
  ))

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h2 className={styles.title}>{title}</h2>
    {children}
  </section>
)
