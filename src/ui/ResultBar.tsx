import { text } from '#/l10n/text'
import styles from './ResultBar.module.css'

interface ResultBarProps {
  /** How matches have ended; missing counts are zero. */
  results: Record<'total' | 'wins' | 'draws' | 'losses', number | null> | null | undefined
  /** Says under the bar what each colour means. */
  hasLegend?: boolean
}

const outcomes = ['wins', 'draws', 'losses'] as const
const signs = { wins: 'WIN', draws: 'Draw', losses: 'Loss' } as const

/** Wins, draws and losses side by side, each as wide as its share. Without matches there is no bar. */
export function ResultBar({ results, hasLegend }: ResultBarProps) {
  const total = results?.total
  if (!results || !total) return null
  return (
    <>
      <ul className={styles.bar}>
        {outcomes.map((outcome) => {
          const count = results[outcome] ?? 0
          return (
            <li key={outcome} className={styles[outcome]} style={{ flexGrow: count }}>
              <span className="visually-hidden">{text(outcome)}: </span>
              <b className={styles.count}>{count}</b>
              <span className={styles.share}>{Math.round((count / total) * 100)}%</span>
            </li>
          )
        })}
      </ul>
      {hasLegend && (
        <p className={styles.legend} aria-hidden>
          {outcomes.map((outcome) => (
            <span key={outcome} className={styles[outcome]}>
              {text(signs[outcome])}
            </span>
          ))}
        </p>
      )}
    </>
  )
}
