import type { StandingsKind } from '../../data/standings'
import { text } from '../../l10n/text'
import styles from './KindSwitch.module.css'

const kinds = ['total', 'home', 'away'] as const satisfies StandingsKind[]

interface KindSwitchProps {
  kind: StandingsKind
  onSelect: (kind: StandingsKind) => void
}

/** Chooses which matches a table counts. */
export const KindSwitch = ({ kind, onSelect }: KindSwitchProps) => (
  <div className={styles.kinds}>
    {kinds.map((each) => (
      <button key={each} type="button" aria-pressed={each === kind} onClick={() => onSelect(each)}>
        {text(each)}
      </button>
    ))}
  </div>
)
