import type { Category } from '#/data/records/competition'
import { localizeCategoryName } from '#/l10n/translated'
import { CategoryFlag } from './CategoryFlag'
import styles from './CategoryLine.module.css'

interface CategoryLineProps {
  category: Pick<Category, 'name' | 'alpha2' | 'flag'> | null | undefined
  className?: string | undefined
}

/** Where something comes from: the flag and the name of a country or region. */
export const CategoryLine = ({ category, className = '' }: CategoryLineProps) => (
  <span className={`${styles.line} ${className}`}>
    <CategoryFlag category={category} size={13} />
    <span className={styles.name}>{categoryName(category)}</span>
  </span>
)

/** The name of a country or region in the user's language. */
export const categoryName = (category: CategoryLineProps['category']) =>
  category?.name ? localizeCategoryName(category.name) : '-'
