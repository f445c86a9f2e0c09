import type { Country } from '#/data/records/competition'
import { CategoryLine } from './CategoryLine'
import styles from './CountryLine.module.css'

/** Where a team or a coach comes from. */
export const CountryLine = ({ country }: { country: Country | null | undefined }) => (
  <CategoryLine
    category={{ name: null, alpha2: null, ...country, flag: 'international' }}
    className={styles.country}
  />
)
