import { IconCheck, IconMinus, IconX } from '@tabler/icons-react'
import type { Event } from '../../data/records/event'
import styles from './FormStrip.module.css'

const icons = { win: IconCheck, loss: IconX, draw: IconMinus, other: IconMinus }

/** How a match went for a team. One that is not decided counts as a draw. */
export function outcomeFor(teamId: number | null, event: Event): keyof typeof icons {
  const { winnerCode, homeTeam, awayTeam } = event
  if (winnerCode !== 1 && winnerCode !== 2) return 'draw'
  const [winner, loser] = winnerCode === 1 ? [homeTeam, awayTeam] : [awayTeam, homeTeam]
  if (teamId === winner?.id) return 'win'
  return teamId === loser?.id ? 'loss' : 'other'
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
      aria-label={matches.map(({ outcome }) => outcome).join(', ')}
    >
      {matches.map(({ id, outcome }) => {
        const Icon = icons[outcome]
        return (
          <span key={id} className={styles[outcome]}>
            <Icon size={11} stroke={3.5} aria-hidden />
          </span>
        )
      })}
    </span>
  )
}
