import type { CSSProperties, ReactNode } from 'react'
import type { Incident } from '../../../../data/incidents'
import type { LineupPlayer, Lineups } from '../../../../data/lineups'
import { Guard } from '../../../../ui/Guard'
import styles from './Pitch.module.css'
import { Starter } from './Starter'
import { startingRows } from './startingRows'

interface PitchProps {
  lineups: Lineups | undefined
  incidents: readonly Incident[] | undefined
  /** Shows while nobody stands on the pitch. */
  empty: ReactNode
}

/** Both teams as they begin: the home team plays down the pitch, the away team up. */
export function Pitch({ lineups, incidents, empty }: PitchProps) {
  const { home, away } = lineups ?? {}
  const homeRows = home ? startingRows(home) : []
  const awayRows = away ? startingRows(away).map((row) => row.toReversed()) : []
  return (
    <div className={styles.pitch}>
      <div className={styles.grass}>
        {home || away ? (
          <>
            <Half rows={homeRows} incidents={incidents} />
            <Half rows={awayRows.toReversed()} incidents={incidents} />
          </>
        ) : (
          <div className={styles.empty}>{empty}</div>
        )}
      </div>
    </div>
  )
}

interface HalfProps {
  rows: LineupPlayer[][]
  incidents: readonly Incident[] | undefined
}

const Half = ({ rows, incidents }: HalfProps) => (
  <div className={styles.half}>
    {rows.map((row, index) => (
      <div key={index} className={styles.row} style={{ '--players': row.length } as CSSProperties}>
        {row.map((starter, place) => (
          <Guard key={starter.player?.id ?? place}>
            <Starter starter={starter} incidents={incidents} />
          </Guard>
        ))}
      </div>
    ))}
  </div>
)
