import { ratingColours } from '../../../../ui/ratingColours'
import styles from './Rating.module.css'

interface RatingProps {
  rating: number | null | undefined
  className?: string | undefined
}

/** How well somebody played; nothing where nobody rated him. */
export function Rating({ rating, className = '' }: RatingProps) {
  if (rating == null) return null
  return (
    <span className={`${styles.rating} ${className}`} style={ratingColours(rating)}>
      {rating >= 10 ? '10' : rating.toFixed(1)}
    </span>
  )
}
