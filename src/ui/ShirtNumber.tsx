import { text } from '#/l10n/text'

interface ShirtNumberProps {
  number: string | null | undefined
  className?: string | undefined
}

/** The number on somebody's back. */
export const ShirtNumber = ({ number, className }: ShirtNumberProps) => (
  <span className={className} role="img" aria-label={`${text('shirt_number')} ${number ?? '-'}`}>
    {number ?? '-'}
  </span>
)
