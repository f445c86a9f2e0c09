import { fixed } from '../l10n/fixedTexts'
import styles from './ErrorRetryView.module.css'

interface ErrorRetryViewProps {
  message?: string
  onRetry: () => void
}

export function ErrorRetryView({ message = fixed.error, onRetry }: ErrorRetryViewProps) {
  return (
    <div className={styles.view} role="alert">
      <p>{message}</p>
      <button type="button" className={styles.retry} onClick={onRetry}>
        {fixed.tryAgain}
      </button>
    </div>
  )
}
