import type { ReactNode } from 'react'
import styles from './EntityHeader.module.css'
import { BackButton } from './PageHeader'

interface EntityHeaderProps {
  name: string
  /** Draws the crest, photo or logo in a size. */
  picture: (size: number) => ReactNode
  /** Lies over the edge of the picture, such as a flag. */
  badge?: ReactNode
  /** Stands before the picture, as the star stands behind it. */
  beside?: ReactNode
  star?: ReactNode
  /** Stands under the name, with the picture next to both; they stay when the header shrinks. */
  picker?: ReactNode
  /** The root of a tab has no way back. */
  isRoot?: boolean
}

/** Who or what a page is about. Scrolling takes away what isn't needed for that. */
export function EntityHeader(props: EntityHeaderProps) {
  const { name, picture, badge, beside, star, picker, isRoot } = props
  return (
    <header className={styles.header}>
      {!isRoot && (
        <div className={styles.back}>
          <BackButton />
        </div>
      )}
      {picker ? (
        <div className={styles.block}>
          <span className={styles.logo}>{picture(38)}</span>
          <div className={styles.lines}>
            <h1 className={styles.title}>{name}</h1>
            {picker}
          </div>
        </div>
      ) : (
        <>
          <div className={styles.line}>
            <span className={styles.small}>{picture(30)}</span>
            <h1 className={styles.name} dir="auto">
              {name}
            </h1>
          </div>
          <div className={styles.middle}>
            {beside && <span className={`${styles.disc} ${styles.beside}`}>{beside}</span>}
            <span className={styles.picture}>{picture(60)}</span>
            {badge && <span className={styles.badge}>{badge}</span>}
          </div>
        </>
      )}
      {star && <span className={`${styles.disc} ${styles.star}`}>{star}</span>}
    </header>
  )
}
