import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { countLaunch, isTimeToAsk, noteRated, putOff } from './ratingCounters'

const kept = new Map<string, string>()

beforeEach(() => {
  kept.clear()
  vi.useFakeTimers({ now: Date.parse('2026-12-31') })
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => kept.get(name) ?? null,
    setItem: (name: string, value: string) => kept.set(name, value),
  })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

const launch = (times: number) => {
  for (let time = 0; time < times; time += 1) countLaunch()
}
const pass = (days: number) => vi.setSystemTime(Date.now() + days * 86_400_000)

test('asks after 4 days and 10 launches, then after 40 and 20, and never once rated', () => {
  launch(10)
  pass(3.9)
  expect(isTimeToAsk()).toBe(false)
  pass(0.1)
  expect(isTimeToAsk()).toBe(true)

  putOff()
  pass(40)
  launch(19)
  expect(isTimeToAsk()).toBe(false)
  launch(1)
  expect(isTimeToAsk()).toBe(true)

  noteRated()
  pass(400)
  launch(100)
  expect(isTimeToAsk()).toBe(false)
})

test('launches alone or days alone are not enough', () => {
  launch(100)
  expect(isTimeToAsk()).toBe(false)
  kept.clear()
  launch(9)
  pass(100)
  expect(isTimeToAsk()).toBe(false)
})

test('a device that keeps nothing, or keeps nonsense, is no reason to fail or to ask', () => {
  kept.set('verdigrove-rating', '{"launches":"many"')
  launch(1)
  expect(isTimeToAsk()).toBe(false)
  vi.stubGlobal('localStorage', undefined)
  launch(20)
  pass(5)
  expect(isTimeToAsk()).toBe(false)
})
