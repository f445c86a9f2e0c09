import { afterEach, expect, test, vi } from 'vitest'
import { buzzerTiles } from './buzzerTiles'
import { categoryEvents } from './categoryEvents'
import { dayCategories } from './dayCategories'
import { liveEventCount } from './liveEventCount'
import { queryClient } from './queryClient'

const silence = Symbol('no answer')

/** Answers by path; anything else is a 404. */
let answers: Record<string, unknown>
vi.stubGlobal('fetch', async (address: string) => {
  const path = address.split('/api/v1')[1] ?? ''
  if (answers[path] === silence) return new Promise(() => {})
  return path in answers ? Response.json(answers[path]) : new Response('', { status: 404 })
})
vi.spyOn(console, 'debug').mockImplementation(() => {})

afterEach(() => {
  vi.unstubAllEnvs()
  queryClient.clear()
})

const idsOf = (events: readonly { id: number }[]) => events.map(({ id }) => id)

test('featured are the football matches that can be read, each once', async () => {
  const tile = (id: unknown, sport: unknown = 'Football', rest = {}) => ({
    event: { id, tournament: { category: { name: 'World', sport: { name: sport } } }, ...rest },
  })
  answers = {
    '/buzzer/tiles/us': {
      buzzerTiles: [
        tile(1),
        tile(2, 'Tennis'),
        tile(3, 7),
        tile('4'),
        tile(5, 'Football', { homeScore: 'many' }),
        tile(1),
        { event: { id: 6 } },
        {},
        null,
        tile(7),
      ],
    },
  }
  expect(idsOf(await queryClient.fetchQuery(buzzerTiles))).toEqual([1, 7])
})

test.each([
  ['UTC', [2, 3]],
  ['America/Mexico_City', [3, 4]],
  ['Asia/Tokyo', [1, 2]],
])('in %s a day has the matches of its own date there', async (zone, expected) => {
  vi.stubEnv('TZ', zone)
  const at = (id: number, time: string) => ({ id, startTimestamp: Date.parse(time) / 1000 })
  answers = {
    '/category/12/scheduled-events/2026-12-31': {
      events: [
        at(1, '2026-12-30T20:00Z'),
        at(2, '2026-12-31T02:00Z'),
        at(3, '2026-12-31T20:00Z'),
        at(4, '2027-01-01T02:00Z'),
        at(5, '2027-01-31T12:00Z'),
        { id: 6 },
      ],
    },
  }
  expect(idsOf(await queryClient.fetchQuery(categoryEvents(12, '2026-12-31')))).toEqual(expected)
})

test.each([
  ['Asia/Tokyo', '2026-12-31', 32_400],
  ['Asia/Kolkata', '2026-12-31', 19_800],
  ['Europe/London', '2026-12-31', 0],
  ['Europe/London', '2026-07-31', 3600],
  ['America/Lima', '2026-12-31', -18_000],
])('in %s the categories of %s are asked for %i s from Greenwich', async (zone, day, offset) => {
  vi.stubEnv('TZ', zone)
  const answer = (id: number) => ({ categories: [{ category: { id }, totalEvents: 3 }] })
  answers = {
    [`/sport/football/${day}/${offset}/categories`]: answer(1),
    [`/sport/football/${day}/-18000/categories`]: answer(offset === -18_000 ? 1 : 2),
  }
  const ask = () => queryClient.fetchQuery({ ...dayCategories(day), staleTime: 0 })
  expect(await ask()).toMatchObject([{ category: { id: 1 } }])

  // A service that counts days in one way only.
  if (offset === -18_000) return
  delete answers[`/sport/football/${day}/${offset}/categories`]
  expect(await ask()).toMatchObject([{ category: { id: 2 } }])
})

test('a day counts its own live matches, also after midnight', async () => {
  vi.stubEnv('TZ', 'Asia/Kolkata')
  vi.useFakeTimers({ toFake: ['Date'] })
  const [yesterday, today] = ['2026-12-31', '2027-01-01']
  const categories = [{ category: { id: 1 } }, { category: { id: 2 } }]
  const match = (id: number, category: number, start: string) => ({
    id,
    startTimestamp: Date.parse(start) / 1000,
    tournament: { category: { id: category } },
  })
  answers = {
    [`/sport/football/${yesterday}/19800/categories`]: { categories },
    [`/sport/football/${today}/19800/categories`]: { categories },
    '/sport/football/live-categories': { liveCategories: { 1: 3, 2: 1 } },
    '/sport/football/events/live': {
      events: [
        match(1, 1, `${yesterday}T23:00+05:30`),
        match(2, 1, `${yesterday}T23:30+05:30`),
        match(3, 1, `${today}T00:15+05:30`),
        match(4, 2, `${yesterday}T23:45+05:30`),
      ],
    },
  }
  const liveOn = async (day: string) => {
    const list = await queryClient.fetchQuery({ ...dayCategories(day), staleTime: 0 })
    return list.map(({ liveEvents }) => liveEvents)
  }
  for (const [time, ofYesterday, ofToday] of [
    ['00:20', [2, 1], [1, null]],
    ['12:00', [null, null], [3, 1]],
  ] as const) {
    vi.setSystemTime(`${today}T${time}+05:30`)
    expect([await liveOn(yesterday), await liveOn(today)]).toEqual([ofYesterday, ofToday])
  }
  vi.useRealTimers()
})

test('live matches are counted as of today, also after the clocks were put forward', async () => {
  vi.stubEnv('TZ', 'Europe/London')
  vi.useFakeTimers({ toFake: ['Date'] })
  answers = {
    '/sport/0/event-count': { football: { live: 3 } },
    '/sport/3600/event-count': { football: { live: 7 } },
  }
  for (const [day, expected] of [
    ['2026-03-28', 3],
    ['2026-03-30', 7],
  ] as const) {
    vi.setSystemTime(`${day}T12:00Z`)
    expect(await queryClient.fetchQuery(liveEventCount)).toBe(expected)
  }
  vi.useRealTimers()
})

test('a silent request for the country holds the featured matches up for 3 seconds', async () => {
  answers = {
    '/country/alpha2': silence,
    '/buzzer/tiles/us': { buzzerTiles: [] },
  }
  vi.useFakeTimers()
  const featured = queryClient.fetchQuery(buzzerTiles)
  await vi.advanceTimersByTimeAsync(3000)
  vi.useRealTimers()
  expect(await featured).toEqual([])
})
