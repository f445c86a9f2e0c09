import { afterEach, expect, test, vi } from 'vitest'
import { queryClient } from './queryClient'
import { teamStandingsSeasons } from './teamSeasons'

afterEach(() => {
  vi.unstubAllGlobals()
  queryClient.clear()
})

const ask = (tournamentSeasons: object[]) => {
  vi.stubGlobal('fetch', async () => Response.json({ tournamentSeasons }))
  return queryClient.fetchQuery(teamStandingsSeasons(1))
}

const entry = (competition: number, id: number, ...seasons: (readonly [number, string])[]) => ({
  tournament: {
    id,
    name: `T${id}`,
    uniqueTournament: { id: competition, name: `C${competition}` },
  },
  seasons: seasons.map(([id, year]) => ({ id, year })),
})

test('a competition has one entry with all its seasons, the newest first, old ones last', async () => {
  const competitions = await ask([
    entry(17, 1, [30, '24/25'], [10, '22/23'], [30_000, '98/99'], [30_001, '1986']),
    entry(8, 3, [40, '2024']),
    entry(17, 2, [20, '23/24'], [5, '00/01']),
  ])
  const asText = competitions.map(({ uniqueTournament, seasons }) => [
    uniqueTournament?.name,
    seasons.map(({ year, tournament }) => `${year} ${tournament?.name}`).join(', '),
  ])
  expect(asText).toEqual([
    ['C17', '24/25 T1, 23/24 T2, 22/23 T1, 00/01 T2, 1986 T1, 98/99 T1'],
    ['C8', '2024 T3'],
  ])
  queryClient.clear()
  expect(await ask([])).toEqual([])
})
