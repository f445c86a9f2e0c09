import goalFrame from '#/assets/goal-frame.svg'
import type { Statistic } from '#/data/matchStatistics'
import { text } from '#/l10n/text'
import { Card } from '#/ui/Card'
import styles from './ShotsCard.module.css'
import { StatisticRow } from './StatisticRow'

/** Where the shots went: beside the goal, on it, or into somebody's way. */
export function ShotsCard({ items }: { items: readonly Statistic[] }) {
  const row = (wanted: string, isOnPicture = false) => {
    const item = items.find(({ name }) => name === wanted)
    return item && <StatisticRow item={item} isOnPicture={isOnPicture} />
  }
  return (
    <Card title={text('shots')}>
      {row('Total shots')}
      <div className={styles.goal}>
        <img className={styles.frame} src={goalFrame} alt="" width={280} height={130} />
        <div className={styles.offTarget}>{row('Shots off target', true)}</div>
        <div className={styles.onTarget}>{row('Shots on target', true)}</div>
      </div>
      {row('Blocked shots')}
    </Card>
  )
}
