import { courseOf } from './course'
import { resultOf } from './result'
import { seasonReport } from './season-report'

/** What all matches of a season that are finished by now add up to. */
export const totalsOfSeason = seasonReport((finished) => {
  const totals = { goals: 0, homeWins: 0, awayWins: 0, draws: 0, yellowCards: 0, redCards: 0 }
  for (const match of finished) {
    const { homeGoals, awayGoals, lead } = resultOf(match)
    totals.goals += homeGoals + awayGoals
    if (lead > 0) totals.homeWins++
    else if (lead < 0) totals.awayWins++
    else totals.draws++
    for (const { kind } of courseOf(match).moments) {
      if (kind === 'yellow' || kind === 'coachBooked') totals.yellowCards++
      if (kind === 'red') totals.redCards++
    }
  }
  return totals
})
