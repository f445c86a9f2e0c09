import { afterEach, expect, test, vi } from 'vitest'
import { queryClient } from './queryClient'
import { eventFromJson } from './records/event'
import { tvChannels } from './tvChannels'

/** Answers by path; anything else is a 404. */
let answers: Record<string, unknown>
const asked: string[] = []
vi.stubGlobal('fetch', async (address: string) => {
  const path = address.split('/api/v1')[1] ?? ''
  asked.push(path)
  return path in answers ? Response.json(answers[path]) : new Response('', { status: 404 })
})
vi.spyOn(console, 'debug').mockImplementation(() => {})
afterEach(() => {
  queryClient.clear()
  asked.splice(0)
})

const event = eventFromJson({ id: 5 })
const channels = (countryChannels: unknown) => ({
  '/tv/event/5/country-channels': { countryChannels },
})
const named = (id: number, name: string) => ({
  [`/tv/channel/${id}/event/5/votes`]: { tvChannelVotes: { tvChannel: { name } } },
})
const ask = () => queryClient.fetchQuery({ ...tvChannels(event), staleTime: 0 })

test('names the channels of the country in their order, without those that have no name', async () => {
  answers = {
    '/country/alpha2': { alpha2: 'ES' },
    ...channels({ ES: [3, 1, 2], US: [4] }),
    ...named(1, 'One'),
    ...named(3, 'Three'),
  }
  expect(await ask()).toEqual(['Three', 'One'])

  asked.splice(0)
  expect(await ask()).toEqual(['Three', 'One'])
  expect(asked).toEqual(['/tv/event/5/country-channels', '/tv/channel/2/event/5/votes'])
})

test('goes on with the fallback country, and a country without channels has none', async () => {
  answers = { ...channels({ US: [4] }), ...named(4, 'Four') }
  expect(await ask()).toEqual(['Four'])

  answers = { ...channels({ ES: [4] }) }
  expect(await ask()).toEqual([])
})
