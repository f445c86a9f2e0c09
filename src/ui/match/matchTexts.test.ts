import { afterEach, describe, expect, test, vi } from 'vitest'
import { eventFromJson } from '#/data/records/event'
import { activateLocale } from '#/l10n/locale'
import {
  eventScoreText,
  relativeDayText,
  roundText,
  tileDayText,
  tournamentText,
} from './matchTexts'

const event = (json: Record<string, unknown>) => eventFromJson({ id: 1, ...json })

const goals = (home?: number, away?: number) => ({
  homeScore: { display: home },
  awayScore: { display: away },
})
test.each([
  ['notstarted', {}, '15:00'],
  ['delayed', {}, '15:00'],
  ['inprogress', goals(2, 0), '2 - 0'],
  ['interrupted', goals(0, 0), '0 - 0'],
  ['finished', goals(0, 1), '0 - 1'],
  ['finished', {}, '-'],
  ['postponed', goals(0, 0), '-'],
])('a match that is %s, with %j, reads %s', (type, scores, expected) => {
  const startTimestamp = new Date(2026, 11, 26, 15).getTime() / 1000
  expect(eventScoreText(event({ status: { type }, startTimestamp, ...scores }))).toBe(expected)
})

describe('the day of a match', () => {
  afterEach(() => {
    vi.unstubAllEnvs()
  })

  test.each([
    // One match, seen from three places.
    ['UTC', '2026-12-31T22:30Z', '2027-01-01T01:00Z', 'Tomorrow', 'Tomorrow'],
    ['America/Mexico_City', '2026-12-31T22:30Z', '2027-01-01T01:00Z', '(Today)', 'Today'],
    ['Asia/Tokyo', '2026-12-31T22:30Z', '2027-01-01T01:00Z', '(Today)', 'Today'],
    // More than a day ahead by the clock, yet the next date; and the other way round.
    ['UTC', '2026-02-27T01:00Z', '2026-02-28T23:00Z', 'Tomorrow', 'Tomorrow'],
    ['UTC', '2026-02-28T23:00Z', '2026-03-02T01:00Z', '(2 Days)', '2 Days'],
    // The same day of another month.
    ['UTC', '2026-11-30T12:00Z', '2026-12-30T12:00Z', '(30 Days)', '30 Days'],
    // A day of 23 hours.
    ['America/New_York', '2026-03-08T04:30Z', '2026-03-09T04:30Z', '(2 Days)', '2 Days'],
    // Late, and still not begun.
    ['UTC', '2026-12-31T22:30Z', '2026-12-31T22:00Z', '(Today)', 'Today'],
    ['UTC', '2027-01-01T00:10Z', '2026-12-31T23:50Z', '(Yesterday)', 'Yesterday'],
  ])('%s, at %s, a start at %s: %s', (zone, now, start, relative, onTile) => {
    vi.stubEnv('TZ', zone)
    const match = event({
      status: { type: 'notstarted' },
      startTimestamp: Date.parse(start) / 1000,
    })
    expect(relativeDayText(match, Date.parse(now))).toBe(relative)
    expect(tileDayText(match, Date.parse(now))).toBe(onTile)
  })

  test.each([
    ['de', '(in 2 Tagen)', '(vor 5 Tagen)'],
    ['ru', '(через 2 дня)', '(5 дней назад)'],
  ] as const)('is counted as in %s', async (locale, ...expected) => {
    vi.stubGlobal('document', { documentElement: {} })
    await activateLocale(locale)
    const status = { type: 'notstarted' }
    const texts = [2, -5].map((days) =>
      relativeDayText(event({ status, startTimestamp: days * 86_400 }), 0),
    )
    await activateLocale('en')
    vi.unstubAllGlobals()
    expect(texts).toEqual(expected)
  })

  test.each([
    [2, '(Today)', 'Finished'],
    [20, '(Yesterday)', 'Finished'],
    [23, '(Yesterday)', ''],
    [47, '(2 Days)', ''],
  ])('begun %i h ago and finished: %s', (hours, relative, onTile) => {
    const now = Date.parse('2026-12-31T18:00Z')
    const match = event({
      status: { type: 'finished' },
      startTimestamp: now / 1000 - hours * 3600,
    })
    vi.stubEnv('TZ', 'UTC')
    expect(relativeDayText(match, now)).toBe(relative)
    expect(tileDayText(match, now)).toBe(onTile)
  })

  test.each([
    [{ status: { type: 'postponed' }, startTimestamp: 1 }, '', ''],
    [{ status: { type: 'notstarted' } }, '', ''],
    [
      { status: { type: 'inprogress', description: 'Halftime' }, startTimestamp: 1 },
      '',
      'Halftime',
    ],
    [{ status: { type: 'inprogress' } }, '', '-'],
    [{ status: { type: 'delayed', description: 'Start delayed' } }, '', 'Start delayed'],
    [{}, '', ''],
  ])('%j has %j and, on a tile, %j', (json, relative, onTile) => {
    expect(relativeDayText(event(json), Date.now())).toBe(relative)
    expect(tileDayText(event(json), Date.now())).toBe(onTile)
  })
})

test.each([
  [{ round: 12, name: 'Final' }, 'Final'],
  [{ round: 12 }, 'Round 12'],
  [{ round: 0 }, 'Round 0'],
  [{}, ''],
  [null, ''],
])('a match of the round %j belongs to %j', (roundInfo, expected) => {
  expect(roundText(event({ roundInfo }))).toBe(expected)
  const ofCup = tournamentText(event({ roundInfo, tournament: { name: 'Cup' } }))
  expect(ofCup).toBe(expected ? `Cup - ${expected}` : 'Cup')
})
