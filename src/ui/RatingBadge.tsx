import { formatDecimals } from '#/l10n/format'
import { text } from '#/l10n/text'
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
  const shown = rating == null ? missing : ratingText(rating)
  return (
    <span
      className={`${styles.rating} ${className}`}
      style={ratingColours(rating)}
      role="img"
      aria-label={`${text('Rating')} ${shown}`}
    >
      {shown}
    </span>
  )
}

const ratingText = (rating: number) => (rating >= 10 ? '10' : formatDecimals(rating, 1))
