import { resultsOfTeam } from './fixtures'
import type { Match } from './match'
import { performancesFor } from './performances'
import { resultOf } from './result'
import type { Team } from './teams'

export type Outcome = 'W' | 'D' | 'L'

/** How a finished match ended for one of its teams; a shoot-out decides too. */
export function outcomeFor(team: Team, match: Match): Outcome {
  const { lead } = resultOf(match)
  const ownLead = match.home === team ? lead : -lead
  return ownLead > 0 ? 'W' : ownLead < 0 ? 'L' : 'D'
}

/** Each player's average rating over his team's last five matches, by player id. */
export function recentRatings(team: Team, now: number): Map<number, number> {
  const ratings = new Map<number, number[]>()
  for (const match of resultsOfTeam(team, now, 5)) {
    for (const { player, rating } of performancesFor(team, match, now)) {
      ratings.set(player.id, [...(ratings.get(player.id) ?? []), rating])
    }
  }
  return new Map([...ratings].map(([id, each]) => [id, Math.round(average(each) * 100) / 100]))
}

export const average = (values: number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length
