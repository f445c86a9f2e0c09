import { IconFileOff } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import styles from './NoDataView.module.css'

/** Fills a tab for which the service has nothing. */
export const NoDataView = () => (
  <p className={styles.view}>
    <IconFileOff size={32} stroke={1.5} aria-hidden />
    {text('not_data_found')}
  </p>
)
