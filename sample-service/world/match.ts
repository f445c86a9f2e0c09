import type { Season } from './seasons'
import type { Stage } from './stages'
import type { Team } from './teams'

export interface Match {
  id: number
  season: Season
  stage: Stage
  /** From 1. */
  round: number
  /** Only in a knock-out stage. */
  roundName: string | undefined
  home: Team
  away: Team
  /** Kick-off. */
  start: number
  fate: 'played' | 'postponed' | 'canceled'
  /** Goes to extra time and penalties when level. */
  needsWinner: boolean
  /** When the two teams are known. */
  drawnAt: number
}
