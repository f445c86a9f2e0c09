import { expect, test } from 'vitest'
import { eventFromJson } from '#/data/records/event'
import { outcomeByGoals, outcomeFor } from './outcome'

test.each([
  [1, 'win', 'loss', 'other'],
  [2, 'loss', 'win', 'other'],
  [3, 'draw', 'draw', 'draw'],
  [null, 'draw', 'draw', 'draw'],
])('a match with the winner code %j, for its teams and for another', (winnerCode, ...outcomes) => {
  const event = eventFromJson({ id: 1, winnerCode, homeTeam: { id: 10 }, awayTeam: { id: 20 } })
  expect([10, 20, 30].map((teamId) => outcomeFor(teamId, event))).toEqual(outcomes)
})

test.each([
  // Won on penalties, and won where nobody names the winner.
  [1, 1, 1, ['draw', 'draw']],
  [null, 2, 0, ['win', 'loss']],
  [2, 0, 1, ['loss', 'win']],
])('with the winner %j, %i - %i is %j by the goals', (winnerCode, home, away, outcomes) => {
  const event = eventFromJson({
    id: 1,
    winnerCode,
    homeTeam: { id: 10 },
    awayTeam: { id: 20 },
    homeScore: { display: home },
    awayScore: { display: away },
  })
  expect([10, 20].map((teamId) => outcomeByGoals(teamId, event))).toEqual(outcomes)
})
