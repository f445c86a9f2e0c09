import type { CSSProperties } from 'react'
import type { Incident } from '../../../../data/incidents'
import type { LineupPlayer, Lineups, TeamLineup } from '../../../../data/lineups'
import { Guard } from '../../../../ui/Guard'
import styles from './Pitch.module.css'
import { Starter } from './Starter'
import { startingRows } from './startingRows'

interface PitchProps {
  lineups: Lineups
  incidents: readonly Incident[]
}

const rowsOf = (team: TeamLineup | null) => (team ? startingRows(team) : [])

/** Both teams as they begin: the home team plays down the pitch, the away team up. */
export function Pitch({ lineups, incidents }: PitchProps) {
  const home = rowsOf(lineups.home)
  const away = rowsOf(lineups.away)
    .map((row) => row.toReversed())
    .reverse()
  const half = (rows: LineupPlayer[][]) => (
    <div className={styles.half}>
      {rows.map((row, index) => (
        <div
          key={index}
          className={styles.row}
          style={{ '--players': row.length } as CSSProperties}
        >
          {row.map((starter, place) => (
            <Guard key={starter.player?.id ?? place}>
              <Starter starter={starter} incidents={incidents} />
            </Guard>
          ))}
        </div>
      ))}
    </div>
  )
  return (
    <div className={styles.pitch}>
      <div className={styles.grass}>
        {half(home)}
        {half(away)}
      </div>
    </div>
  )
}
