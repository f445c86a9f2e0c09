import { IconX } from '@tabler/icons-react'
import type { ReactNode } from 'react'
import { text } from '#/l10n/text'
import styles from './Removable.module.css'

interface RemovableProps {
  name: string
  onRemove: () => void
  className?: string | undefined
  children: ReactNode
}

/** Something that the user keeps, with a button in its corner that takes it away. */
export const Removable = ({ name, onRemove, className = '', children }: RemovableProps) => (
  <div className={`${styles.kept} ${className}`}>
    {children}
    <button
      type="button"
      className={styles.remove}
      aria-label={`${text('remove')} ${name}`}
      onClick={onRemove}
    >
      <IconX size={14} stroke={2.5} aria-hidden />
    </button>
  </div>
)
