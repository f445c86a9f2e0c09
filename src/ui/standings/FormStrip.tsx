import { IconCheck, IconMinus, IconX } from '@tabler/icons-react'
import type { Event } from '#/data/records/event'
import { translated } from '#/l10n/translated'
import { type Outcome, outcomeColour, outcomeFor } from '../match/outcome'
import styles from './FormStrip.module.css'

const icons: Record<Outcome, typeof IconCheck> = {
  win: IconCheck,
  loss: IconX,
  draw: IconMinus,
  other: IconMinus,
}

interface FormStripProps {
  teamId: number | null
  /** Missing while they are being asked for: the strip keeps its place. */
  events: readonly Event[] | undefined
}

/** A team's last five matches, a coloured sign for each. */
export function FormStrip({ teamId, events }: FormStripProps) {
  if (!events) return <span className={styles.room} />
  const matches = events.slice(0, 5).map((event) => ({
    id: event.id,
    outcome: outcomeFor(teamId, event),
  }))
  return (
    <span
      className={styles.strip}
      role="img"
      aria-label={matches.map(({ outcome }) => translated(outcome)).join(', ')}
    >
      {matches.map(({ id, outcome }) => {
        const Icon = icons[outcome]
        return (
          <span key={id} className={outcomeColour(outcome)}>
            <Icon size={11} stroke={3.5} aria-hidden />
          </span>
        )
      })}
    </span>
  )
}
