import type { Category } from '#/data/records/competition'
import { CountryFlag, Picture } from './Picture'
import { regionPicture } from './regionPictures'

interface CategoryFlagProps {
  category: Pick<Category, 'alpha2' | 'flag'> | null | undefined
  size: number
}

/** A country has a round flag of the flag service; a region has a picture of ours. */
export function CategoryFlag({ category, size }: CategoryFlagProps) {
  return category?.alpha2 ? (
    <CountryFlag alpha2={category.alpha2} size={size} />
  ) : (
    <Picture src={regionPicture(category?.flag)} size={size} placeholder="flag" round />
  )
}
