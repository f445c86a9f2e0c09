/*
 * Fetches match 1 with a stubbed fetch and checks what its answer does to others in the shared
 * queryClient: a plain list, a paged one and a team's performance. The cache is filled first, then
 * the match is answered as running and after that as finished. The second step builds on the lists
 * that the first one left.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { eventQuery } from './event'
import { queryClient } from './queryClient'
import { eventFromJson } from './records/event'

afterEach(() => {
  vi.unstubAllGlobals()
  queryClient.clear()
})

const match = (id: number, type: string, home: number) => ({
  id,
  status: { type },
  homeTeam: { id: 17 },
  awayTeam: { id: 42 },
  homeScore: { display: home },
  awayScore: { display: 0 },
})
const known = [1, 2].map((id) => eventFromJson(match(id, 'inprogress', 0)))

test('lists hear from the page of a match how it stands, and that it is over', async () => {
  const performance = ['team', '17', 'performance']
  queryClient.setQueryData(['list'], known)
  queryClient.setQueryData(['pages'], { pages: [{ events: known }], pageParams: [0] })
  queryClient.setQueryData(performance, [])
  const ask = async (type: string, home: number) => {
    vi.stubGlobal('fetch', async () => Response.json({ event: match(1, type, home) }))
    await queryClient.fetchQuery(eventQuery(1))
  }
  const lists = () => [
    queryClient.getQueryData<typeof known>(['list']),
    queryClient.getQueryData<{ pages: { events: typeof known }[] }>(['pages'])?.pages[0]?.events,
  ]

  await ask('inprogress', 1)
  for (const list of lists()) {
    expect(list?.map(({ homeScore }) => homeScore?.display)).toEqual([1, 0])
    // Match 2 must remain the very same object, not just an equal one.
    expect(list?.[1]).toBe(known[1])
  }
  expect(queryClient.getQueryState(['list'])?.isInvalidated).toBe(true)
  // A goal, 0 to 1, leaves the performance valid; only the step from running to over outdates it.
  expect(queryClient.getQueryState(performance)?.isInvalidated).toBe(false)

  await ask('finished', 2)
  for (const list of lists()) expect(list?.[0]?.status?.type).toBe('finished')
  expect(queryClient.getQueryState(performance)?.isInvalidated).toBe(true)
})
