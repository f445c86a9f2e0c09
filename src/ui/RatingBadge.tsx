import styles from './RatingBadge.module.css'
import { ratingColours } from './ratingColours'

interface RatingBadgeProps {
  rating: number | null | undefined
  /** Stands where nobody rated him, in place of nothing. */
  missing?: string
  className?: string | undefined
}

/** How well somebody played. */
export function RatingBadge({ rating, missing, className = '' }: RatingBadgeProps) {
  if (rating == null && !missing) return null
  return (
    <span className={`${styles.rating} ${className}`} style={ratingColours(rating)}>
      {rating == null ? missing : ratingText(rating)}
    </span>
  )
}

const ratingText = (rating: number) => (rating >= 10 ? '10' : rating.toFixed(1))
