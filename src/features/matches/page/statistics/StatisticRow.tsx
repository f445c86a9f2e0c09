import type { CSSProperties } from 'react'
import type { Statistic } from '#/data/matchStatistics'
import { translated } from '#/l10n/translated'
import { betterSide, shareOfHome } from './comparison'
import styles from './StatisticRow.module.css'

interface StatisticRowProps {
  item: Statistic
  /** Stands on the picture of the goal, where it needs a ground of its own and no bar. */
  isOnPicture?: boolean
}

/** One figure of both teams: the better one stands out, and a bar compares them. */
export function StatisticRow({ item, isOnPicture }: StatisticRowProps) {
  if (item.name === 'Ball possession') return <Possession item={item} />
  const { name, home, away } = item
  const better = betterSide(item)
  const figure = (side: 'home' | 'away', value: string | null) => (
    <span className={`${styles.figure} ${styles[side]} ${side === better ? styles.better : ''}`}>
      {translated(value)}
    </span>
  )
  return (
    <div className={`${styles.row} ${isOnPicture ? styles.onPicture : ''}`}>
      {figure('home', home)}
      <span className={styles.name}>{translated(name)}</span>
      {figure('away', away)}
      {!isOnPicture && <Bar share={shareOfHome(item)} />}
    </div>
  )
}

const Bar = ({ share }: { share: number | null }) => (
  <span className={styles.bar} style={{ '--share': share ?? 0.5 } as CSSProperties} aria-hidden>
    {share !== null && (
      <>
        <i className={styles.home} />
        <i className={styles.away} />
      </>
    )}
  </span>
)

function Possession({ item: { name, home, away, homeValue, awayValue } }: { item: Statistic }) {
  const isEven = !homeValue && !awayValue
  return (
    <div className={styles.possession}>
      <span className={styles.name}>{translated(name)}</span>
      <span className={styles.parts}>
        <span className={styles.home} style={{ flexGrow: isEven ? 1 : (homeValue ?? 0) }}>
          {translated(home)}
        </span>
        <span className={styles.away} style={{ flexGrow: isEven ? 1 : (awayValue ?? 0) }}>
          {translated(away)}
        </span>
      </span>
    </div>
  )
}
