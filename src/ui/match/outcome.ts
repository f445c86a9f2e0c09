import type { Event } from '../../data/records/event'
import styles from './outcome.module.css'

export type Outcome = 'win' | 'loss' | 'draw' | 'other'

/** How a match went for a team. One that is not decided counts as a draw. */
export function outcomeFor(teamId: number | null | undefined, event: Event): Outcome {
  const { winnerCode, homeTeam, awayTeam } = event
  if (winnerCode !== 1 && winnerCode !== 2) return 'draw'
  const [winner, loser] = winnerCode === 1 ? [homeTeam, awayTeam] : [awayTeam, homeTeam]
  if (teamId === winner?.id) return 'win'
  return teamId === loser?.id ? 'loss' : 'other'
}

/** The class that gives an element the colour of an outcome. */
export const outcomeColour = (outcome: Outcome) => styles[outcome]
