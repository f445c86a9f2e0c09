import type { ReactNode } from 'react'
import { subjectName } from '#/l10n/translated'
import type { Page } from '#/navigation/pages'
import styles from './EntityRow.module.css'
import { PageLink } from './PageLink'

interface EntityRowProps {
  page: Extract<Page, { id: number }>['page']
  id: number | null
  name: string | null
  /** What stands in the row, where that isn't the name alone. */
  label?: string
  picture: ReactNode
  /** The line under the name. */
  children?: ReactNode
  star?: ReactNode
  onOpen?: () => void
  className?: string | undefined
}

/** A team, a player or the like in a list: a tap opens its page, one on its star follows it. */
export const EntityRow = (props: EntityRowProps) => {
  const { page, id, name, label, picture, children, star, onOpen, className = '' } = props
  return (
    <div className={`${styles.row} ${className}`}>
      <PageLink page={page} id={id} name={name} onOpen={onOpen} className={styles.way}>
        <span className={styles.picture}>{picture}</span>
        <span className={styles.lines}>
          <span className={styles.name} dir="auto">
            {label ?? subjectName(page, name)}
          </span>
          {children}
        </span>
      </PageLink>
      {star}
    </div>
  )
}
