import { IconWifiOff } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import { useIsOnline } from '#/ui/useIsOnline'
import styles from './OfflineBar.module.css'

/** Says why what is on screen no longer changes. */
export function OfflineBar() {
  const isOnline = useIsOnline()
  return (
    <div role="status">
      {!isOnline && (
        <p className={styles.bar}>
          <IconWifiOff size={16} aria-hidden />
          {text('no_internet_info_title')}
        </p>
      )}
    </div>
  )
}
