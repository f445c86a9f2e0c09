import styles from './PersonName.module.css'

interface PersonNameProps {
  name: string | null | undefined
  className?: string | undefined
}

/** A name on one line. Where there is no room for all of it, the first name goes first. */
export function PersonName({ name, className = '' }: PersonNameProps) {
  const [, first, rest] = /^(\S+ )?(.+)$/.exec(name?.trim() || '-') ?? []
  return (
    <span className={`${styles.name} ${className}`}>
      <bdi className={styles.text}>
        {first}
        <span className={styles.rest}>{rest}</span>
      </bdi>
    </span>
  )
}
