import { expect, test } from 'vitest'
import { eventFromJson } from '#/data/records/event'
import { liveClockText } from './liveClockText'

const periodStart = Date.UTC(2026, 11, 26, 15) / 1000
const begun = {
  time: { currentPeriodStartTimestamp: periodStart },
  statusTime: {},
}

test.each<[description: string, minutes: number, seconds: number, text: string, json?: object]>([
  ['1st half', 0, 0, '00:00'],
  ['1st half', 12, 5, '12:05'],
  ['1st half', 44, 59, '44:59'],
  ['1st half', 47, 3, "45'+ 02:03"],
  ['2nd half', 0, 0, '45:00'],
  ['2nd half', 30, 9, '75:09'],
  ['2nd half', 45, 0, "90'+ 0:00"],
  ['2nd half', 48, 7, "90'+ 3:07"],
  ['2nd half', 136, 0, "90'+"],
  ['Halftime', 50, 0, 'HT', { statusTime: null, time: null }],
  ['1st extra', 3, 0, '93:00'],
  ['1st extra', 16, 5, "105'+ 1:05"],
  ['2nd extra', 5, 9, '110:09'],
  ['2nd extra', 15, 0, "120'+ 0:00"],
  ['Awaiting penalties', 2, 0, 'Awaiting penalties', { time: null }],
  ['Penalties', 2, 0, 'PEN'],
  // The phone's clock is behind.
  ['1st half', -2, 0, '00:00'],
  ['2nd half', 0, -1, '45:00'],
  ['1st half', 12, 5, '-', { statusTime: null }],
  ['2nd half', 12, 5, '-', { time: null }],
  ['2nd half', 12, 5, '-', { time: {} }],
])('%s after %i:%i reads %s', (description, minutes, seconds, text, json) => {
  const status = { type: 'inprogress', description }
  const event = eventFromJson({ id: 1, status, ...begun, ...json })
  expect(liveClockText(event, (periodStart + minutes * 60 + seconds) * 1000)).toBe(text)
})
