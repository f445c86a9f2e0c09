/*
 * Checks how playerMatches joins the maps, keyed by match id, to the list of events. An unreadable
 * entry costs its match one field, while a missing map fails the whole answer. Each test takes
 * another player id, since nothing clears the shared queryClient between them.
 */
import { expect, test, vi } from 'vitest'
import { playerMatches } from './player'
import { queryClient } from './queryClient'

vi.spyOn(console, 'debug').mockImplementation(() => {})

const answer = (body: object) => vi.stubGlobal('fetch', async () => Response.json(body))

test('a match tells what the player did in it, the latest match first', async () => {
  answer({
    events: [{ id: 1 }, { id: 2, points: 5 }, { id: 3 }],
    statisticsMap: { 1: { rating: 7 }, 3: { rating: 6.85 } },
    incidentsMap: { 1: { goals: 2, penaltyGoals: 1 }, 3: 'many' },
    playedForTeamMap: { 1: 17, 2: 4475 },
  })
  const matches = await queryClient.fetchQuery(playerMatches(750))
  const told = matches.map(({ id, points, playerTeam, playerStatistics }) => [
    id,
    points,
    playerTeam,
    playerStatistics?.goals,
  ])
  // Match 2 loses its own 5 points because the map of ratings has no entry for it.
  expect(told).toEqual([
    [3, 6.85, null, undefined],
    [2, null, 4475, undefined],
    [1, 7, 17, 2],
  ])
})

test('a match lacks only what is told of it in a way that nobody can read', async () => {
  answer({
    events: [{ id: 1, points: 6.5, playerTeam: 17 }],
    statisticsMap: { 1: {} },
    incidentsMap: { 1: 'many' },
    playedForTeamMap: { 1: 'City' },
  })
  const [match] = await queryClient.fetchQuery(playerMatches(752))
  // Entries that exist but can't be read leave the event's own 6.5 and 17 in place.
  expect(match).toMatchObject({ points: 6.5, playerStatistics: null, playerTeam: 17 })
})

test('without what belongs to the matches there is no answer', async () => {
  answer({ events: [{ id: 1 }], statisticsMap: {}, playedForTeamMap: {} })
  await expect(queryClient.fetchQuery(playerMatches(751))).rejects.toThrow()
})
