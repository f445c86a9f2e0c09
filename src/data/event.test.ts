import { expect, test } from 'vitest'
import { quietTime } from './event'
import { eventFromJson } from './records/event'

const minute = 60_000

test.each<[string, number, number | null, object?]>([
  ['inprogress', -200, 0],
  ['interrupted', -200, 0, { homeScore: { display: 0 } }],
  ['finished', -120, null],
  ['postponed', 30, null],
  ['notstarted', 180, 120],
  ['notstarted', 59, 0],
  ['notstarted', -59, 0],
  // It begins late.
  ['notstarted', -61, 1],
  ['delayed', -300, 1],
  // Nobody knows when.
  ['notstarted', 0, 1, { startTimestamp: 1e14 }],
])(
  'a match %s that begins in %i minutes brings no news for %j',
  (type, untilStart, quiet, rest = {}) => {
    const now = Date.UTC(2026, 11, 26, 15)
    const startTimestamp = (now + untilStart * minute) / 1000
    const event = eventFromJson({ id: 1, status: { type }, startTimestamp, ...rest })
    expect(quietTime(event, now)).toBe(quiet && quiet * minute)
  },
)
