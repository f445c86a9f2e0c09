import type { Country } from '../../../../data/records/competition'
import { localizeCategoryName } from '../../../../l10n/categoryName'
import { CategoryFlag } from '../../../../ui/CategoryFlag'
import styles from './CountryLine.module.css'

/** Where a team or a coach comes from. */
export const CountryLine = ({ country }: { country: Country | null | undefined }) => (
  <span className={styles.country}>
    <CategoryFlag category={{ alpha2: country?.alpha2 ?? null, flag: 'international' }} size={13} />
    <span className={styles.name}>{country?.name ? localizeCategoryName(country.name) : '-'}</span>
  </span>
)
