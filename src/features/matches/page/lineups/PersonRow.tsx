import type { ReactNode } from 'react'
import { PageLink } from '#/ui/PageLink'
import { PersonName } from '#/ui/PersonName'
import { ManagerPhoto, PlayerPhoto } from '#/ui/Picture'
import styles from './PersonRow.module.css'

interface PersonRowProps {
  person: { id: number | null; name: string | null } | null | undefined
  page?: 'player' | 'manager'
  /** The number of a player. */
  shirt?: string | null
  /** The photo stands at the start of the row, or at its end with everything mirrored. */
  photoAt: 'start' | 'end'
  /** Lie over the photo. */
  badges?: ReactNode
  besideName?: ReactNode
  /** The line under the name. */
  children?: ReactNode
}

/** Somebody who isn't on the pitch. */
export function PersonRow(props: PersonRowProps) {
  const { person, page = 'player', shirt, photoAt, badges, besideName, children } = props
  const Photo = page === 'player' ? PlayerPhoto : ManagerPhoto
  return (
    <PageLink
      page={page}
      id={person?.id}
      name={person?.name}
      shirt={shirt}
      className={`${styles.row} ${styles[photoAt]}`}
    >
      <span className={styles.photo}>
        <Photo id={person?.id} size={39} />
        {badges}
      </span>
      <span className={styles.lines}>
        <span className={styles.line}>
          <PersonName name={person?.name} className={styles.name} />
          {besideName}
        </span>
        {children}
      </span>
    </PageLink>
  )
}
