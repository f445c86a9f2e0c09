import type { ReactNode } from 'react'
import { subjectName } from '#/l10n/translated'
import type { Page } from '#/navigation/pages'
import { Card } from './Card'
import { PageLink } from './PageLink'
import styles from './Strip.module.css'

interface StripProps {
  title?: string | undefined
  /** Without a card of its own it lies on the page's ground or in somebody else's card. */
  bare?: boolean
  className?: string | undefined
  children: ReactNode
}

/** Things side by side in a row that scrolls sideways. */
export function Strip({ title, bare, className = '', children }: StripProps) {
  const row = <div className={`${styles.row} ${className}`}>{children}</div>
  if (!bare) return <Card title={title}>{row}</Card>
  if (!title) return row
  return (
    <section>
      <h2 className={styles.title}>{title}</h2>
      {row}
    </section>
  )
}

interface TileProps {
  page: Extract<Page, { id: number }>['page']
  id: number | null | undefined
  name: string | null | undefined
  /** What stands under the picture, where that isn't the name. */
  label?: string | null | undefined
  picture: ReactNode
  /** How wide it is, in pixels of normal text. */
  width?: number
  className?: string | undefined
}

/** A team, a player or a competition: a picture with a name under it, and the way to its page. */
export function Tile({ page, id, name, label, picture, width = 74, className = '' }: TileProps) {
  return (
    <PageLink page={page} id={id} name={name} className={`${styles.tile} ${className}`}>
      <span className={styles.picture} style={{ width: `${width / 16}rem` }}>
        {picture}
      </span>
      <span className={styles.name} dir="auto">
        {label ?? subjectName(page, name)}
      </span>
    </PageLink>
  )
}
