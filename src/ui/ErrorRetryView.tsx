import { text } from '#/l10n/text'
import styles from './ErrorRetryView.module.css'
import { useIsOnline } from './useIsOnline'

interface ErrorRetryViewProps {
  message?: string
  onRetry: () => void
}

export function ErrorRetryView({ message = text('Error Ocurred'), onRetry }: ErrorRetryViewProps) {
  const isOnline = useIsOnline()
  return (
    <div className={styles.view} role="alert">
      <p>{isOnline ? message : text('no_internet_info_title')}</p>
      <button type="button" className={styles.retry} onClick={onRetry}>
        {text('Try again')}
      </button>
    </div>
  )
}
