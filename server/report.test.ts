import { afterEach, expect, test, vi } from 'vitest'
import { report } from './report'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('a trouble is told at once, then as a sum each minute, and anew after a good one', () => {
  vi.useFakeTimers({ now: Date.UTC(2026, 11, 31) })
  const lines = vi.spyOn(console, 'error').mockImplementation(() => {})
  const told = () =>
    lines.mock.calls.splice(0).map(([line]) => line.slice('2026-12-31T00:00:00.000Z '.length))

  for (let time = 0; time < 1000; time++) report('The service is silent', `/event/${time}`)
  report('Another trouble', 'once')
  expect(told()).toEqual(['The service is silent: /event/0', 'Another trouble: once'])
  vi.advanceTimersByTime(60_000)
  expect(told()).toEqual(['The service is silent: 999 more times within a minute'])
  vi.advanceTimersByTime(60_000)
  report('The service is silent', '/event/7')
  expect(told()).toEqual(['The service is silent: /event/7'])
})
