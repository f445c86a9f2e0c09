import { expect, test } from 'vitest'
import { eventFromJson } from '#/data/records/event'
import { liveMinuteText, toldTime } from './liveClock'

const periodStart = 1_798_740_000
const minuteAfter = (seconds: number, description: string, rest = {}) =>
  liveMinuteText(
    eventFromJson({
      id: 1,
      status: { type: 'inprogress', description },
      time: { currentPeriodStartTimestamp: periodStart },
      statusTime: {},
      ...rest,
    }),
    (periodStart + seconds) * 1000,
  )

test.each([
  ['1st half', 0, "1'"],
  ['1st half', 44 * 60 + 59, "45'"],
  ['1st half', 45 * 60, "45'+"],
  ['Halftime', 50 * 60, 'HT'],
  ['2nd half', 0, "46'"],
  ['2nd half', 44 * 60 + 59, "90'"],
  ['2nd half', 45 * 60, "90'+"],
  ['Awaiting extra time', 0, 'Awaiting extra time'],
  ['1st extra', 6 * 60, "97'"],
  ['1st extra', 15 * 60, "105'+"],
  ['Extra time halftime', 0, 'Extra time halftime'],
  ['2nd extra', 5 * 60 + 59, "111'"],
  ['2nd extra', 15 * 60, "120'+"],
  ['Awaiting penalties', 0, 'Awaiting penalties'],
  ['Penalties', 5 * 60, 'PEN'],
])('%s, after %i s: %s', (description, seconds, expected) => {
  expect(minuteAfter(seconds, description)).toBe(expected)
})

test('the minute is 1 where the clock of the phone is slow, and unknown without its period', () => {
  expect(minuteAfter(-90, '1st half')).toBe("1'")
  expect(minuteAfter(60, '1st half', { time: null })).toBe('-')
  expect(minuteAfter(60, '2nd half', { statusTime: null })).toBe('-')
  expect(minuteAfter(60, '', { status: { type: 'inprogress' } })).toBe('-')
})

test('minutes end soon after the last word from the service', () => {
  const minute = 60_000
  expect(toldTime(10 * minute, 9.5 * minute)).toBe(10 * minute)
  expect(toldTime(10 * minute, 5 * minute)).toBe(6 * minute)
  // The phone's clock was set back.
  expect(toldTime(10 * minute, 70 * minute)).toBe(10 * minute)
})
