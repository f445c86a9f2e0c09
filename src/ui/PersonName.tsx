import styles from './PersonName.module.css'

interface PersonNameProps {
  name: string | null | undefined
  className?: string | undefined
}

/** A name on one line. Where there is no room for all of it, the first name goes first. */
export function PersonName({ name, className = '' }: PersonNameProps) {
  const whole = name?.trim() || '-'
  const end = whole.indexOf(' ') + 1
  return (
    <span className={`${styles.name} ${className}`}>
      <bdi className={styles.text}>
        {whole.slice(0, end)}
        <span className={styles.rest}>{whole.slice(end)}</span>
      </bdi>
    </span>
  )
}
