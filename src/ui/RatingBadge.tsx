import styles from './RatingBadge.module.css'
import { ratingColours } from './ratingColours'

interface RatingBadgeProps {
  rating: number | null | undefined
  className?: string | undefined
}

/** How well somebody played; nothing where nobody rated him. */
export function RatingBadge({ rating, className = '' }: RatingBadgeProps) {
  if (rating == null) return null
  return (
    <span className={`${styles.rating} ${className}`} style={ratingColours(rating)}>
      {rating >= 10 ? '10' : rating.toFixed(1)}
    </span>
  )
}
