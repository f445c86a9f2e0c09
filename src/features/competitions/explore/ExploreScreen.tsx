import { type UseQueryResult, useQuery } from '@tanstack/react-query'
import { memo, type ReactNode } from 'react'
import { categories } from '#/data/categories'
import { countryCode, isSameCountry } from '#/data/country'
import { internationalCategories, trendCategories } from '#/data/knownCategories'
import type { Category } from '#/data/records/competition'
import { sortByName } from '#/l10n/format'
import { text } from '#/l10n/text'
import { categoryName } from '#/ui/CategoryLine'
import { FoldingCategory } from '#/ui/FoldingCategory'
import { Guard } from '#/ui/Guard'
import { Loaded } from '#/ui/Loaded'
import { isAbsent } from '#/ui/OptionalPart'
import { RootHeader } from '#/ui/page/RootHeader'
import { Scroller } from '#/ui/page/Scroller'
import { TopTournamentsStrip } from '#/ui/TopTournamentsStrip'
import { CategoryCompetitions } from './CategoryCompetitions'
import styles from './ExploreScreen.module.css'

/** All competitions, by country and region. */
export default function ExploreScreen() {
  const query = useQuery(categories)
  return (
    <>
      <div className={styles.head}>
        <RootHeader title={text('explore')} />
      </div>
      <Scroller>
        <TopTournamentsStrip />
        <Section title={text('TREND COMPETITIONS')}>
          <OwnCountry categories={query} />
          <Rows categories={trendCategories} />
        </Section>
        <Section title={text('INTERNATIONAL COMPETITIONS')}>
          <Rows categories={internationalCategories} />
        </Section>
        <Section title={text('NATIONAL COMPETITIONS [A-Z]')}>
          <Loaded query={query}>{(all) => <NationalRows categories={all} />}</Loaded>
        </Section>
      </Scroller>
    </>
  )
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={styles.section}>
    <h2 className={styles.title}>{title}</h2>
    {children}
  </section>
)

/** The user's country leads the trend, unless it has a place there anyway. */
function OwnCountry({ categories }: { categories: UseQueryResult<readonly Category[]> }) {
  const country = useQuery(countryCode)
  const isOwn = ({ alpha2 }: { alpha2: string | null }) => isSameCountry(alpha2, country.data)
  if (isAbsent(country) || isAbsent(categories) || trendCategories.some(isOwn)) return null
  const own = categories.data?.find(isOwn)
  if (own) return <Rows categories={[own]} />
  return (country.isPending || categories.isPending) && <div className={styles.place} />
}

/** All countries, in the order of their names as the user reads them. */
const NationalRows = memo(function NationalRows({ categories }: RowsProps) {
  const regions: (string | null)[] = internationalCategories.map(({ name }) => name)
  const countries = categories.filter(({ name }) => !regions.includes(name))
  return <Rows categories={sortByName(countries, categoryName)} />
})

interface RowsProps {
  categories: readonly Pick<Category, 'id' | 'name' | 'alpha2' | 'flag'>[]
}

const Rows = memo(function Rows({ categories }: RowsProps) {
  return categories.map((category, index) => (
    <Guard key={category.id ?? `nameless ${index}`}>
      <FoldingCategory category={category}>
        {(id) => <CategoryCompetitions id={id} />}
      </FoldingCategory>
    </Guard>
  ))
})
