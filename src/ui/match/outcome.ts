import type { Event } from '#/data/records/event'
import styles from './outcome.module.css'

export type Outcome = 'win' | 'loss' | 'draw' | 'other'

/** Who won or went on, also on penalties. A match that is not decided counts as a draw. */
export function outcomeFor(teamId: number | null | undefined, event: Event): Outcome {
  const { winnerCode, homeTeam, awayTeam } = event
  if (winnerCode !== 1 && winnerCode !== 2) return 'draw'
  const [winner, loser] = winnerCode === 1 ? [homeTeam, awayTeam] : [awayTeam, homeTeam]
  if (teamId === winner?.id) return 'win'
  return teamId === loser?.id ? 'loss' : 'other'
}

/** How a team did by the goals alone: a match that penalties decided was drawn. */
export function outcomeByGoals(teamId: number, { homeTeam, homeScore, awayScore }: Event): Outcome {
  const lead = (homeScore?.display ?? 0) - (awayScore?.display ?? 0)
  if (lead === 0) return 'draw'
  return lead > 0 === (homeTeam?.id === teamId) ? 'win' : 'loss'
}

/** The class that gives an element the colour of an outcome. */
export const outcomeColour = (outcome: Outcome) => styles[outcome]
