import styles from './Spinner.module.css'

/** A small ring that turns where something is on its way and there is little room. */
export const Spinner = () => <span className={styles.spinner} role="status" aria-label="…" />
