import styles from './BallLoadingView.module.css'

/** The app's one loading indicator: two footballs that trade places. */
export function BallLoadingView() {
  return (
    <div className={styles.view} role="status" aria-label="…">
      <div className={styles.loader}>
        <span className={styles.ball} />
        <span className={styles.ball} />
      </div>
    </div>
  )
}
