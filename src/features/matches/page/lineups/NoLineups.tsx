import { IconShirtSport } from '@tabler/icons-react'
import { text } from '../../../../l10n/text'
import styles from './NoLineups.module.css'

/** The teams have not named their players, or nobody has told. */
export const NoLineups = () => (
  <p className={styles.none}>
    <IconShirtSport size={44} stroke={1.25} aria-hidden />
    {text('lineups')}: -
  </p>
)
