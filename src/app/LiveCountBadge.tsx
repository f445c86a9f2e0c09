import { useQuery } from '@tanstack/react-query'
import { liveEventCount } from '#/data/liveEventCount'
import styles from './LiveCountBadge.module.css'

/** Over the Live tab's icon; "-" until the number is known. */
export function LiveCountBadge() {
  const { data } = useQuery(liveEventCount)
  const count = data === undefined ? '-' : String(data)
  return <span className={`${styles.badge} ${count.length > 2 ? styles.long : ''}`}>{count}</span>
}
