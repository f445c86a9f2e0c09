import { useQuery } from '@tanstack/react-query'
import { memo, type ReactNode, useCallback } from 'react'
import { countryCode } from '../../../data/country'
import { type DayCategory, dayCategories } from '../../../data/dayCategories'
import { queryClient } from '../../../data/queryClient'
import { fixed } from '../../../l10n/fixedTexts'
import { text } from '../../../l10n/text'
import { Guard } from '../../../ui/Guard'
import { Loaded } from '../../../ui/Loaded'
import { Scroller } from '../../../ui/page/Scroller'
import { TopTournamentsStrip } from '../../../ui/TopTournamentsStrip'
import { BuzzerTilesStrip } from './BuzzerTilesStrip'
import { CategoryRow } from './CategoryRow'
import styles from './DayCategoriesList.module.css'
import { featuredCategories } from './featuredCategories'

/** All matches of a day, by country and region: the most watched ones first, then from A to Z. */
export const DayCategoriesList = memo(function DayCategoriesList({ day }: { day: string }) {
  const query = useQuery(dayCategories(day))
  const { data: country } = useQuery(countryCode)
  const refresh = useCallback(
    () => queryClient.invalidateQueries({ queryKey: ['day', day] }),
    [day],
  )
  return (
    <Scroller onRefresh={refresh}>
      <BuzzerTilesStrip />
      <Loaded query={query}>
        {(categories) => (
          <>
            <Section title={fixed.trendCompetitions}>
              {rowsOf(featuredCategories(categories, country), day)}
            </Section>
            <TopTournamentsStrip />
            <Section title={`${text('competitions')} [A-Z]`}>{rowsOf(categories, day)}</Section>
          </>
        )}
      </Loaded>
    </Scroller>
  )
})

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
