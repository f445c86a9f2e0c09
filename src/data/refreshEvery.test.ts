import { environmentManager, focusManager, QueryObserver } from '@tanstack/react-query'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { queryClient } from './queryClient'
import { refreshEvery } from './refreshEvery'

environmentManager.setIsServer(() => false)
queryClient.mount()

beforeEach(() => {
  vi.useFakeTimers()
  queryClient.clear()
})
afterEach(() => {
  vi.useRealTimers()
})

/** Looks at a list whose answers take some seconds; returns the seconds of its requests. */
function watch(secondsToAnswer: number) {
  const start = performance.now()
  const requests: number[] = []
  const observer = new QueryObserver(queryClient, {
    queryKey: ['list'],
    queryFn: async () => {
      requests.push(Math.round((performance.now() - start) / 1000))
      await new Promise((resolve) => setTimeout(resolve, secondsToAnswer * 1000))
      return requests.length
    },
    staleTime: 0,
    ...refreshEvery(12_000),
  })
  return { requests, look: () => observer.subscribe(() => {}) }
}

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

test.each([
  { secondsToAnswer: 0, expected: [0, 12, 24, 36] },
  { secondsToAnswer: 5, expected: [0, 12, 24, 36] },
  { secondsToAnswer: 15, expected: [0, 15, 30, 45] },
])('asked at $expected', async ({ secondsToAnswer, expected }) => {
  const { requests, look } = watch(secondsToAnswer)
  look()
  await pass(47)
  expect(requests).toEqual(expected)
})

test('a clock that is set back stops nothing', async () => {
  const { requests, look } = watch(2)
  look()
  await pass(1)
  vi.setSystemTime(Date.now() - 3_600_000)
  await pass(30)
  expect(requests).toEqual([0, 12, 24])
})

test('nothing is asked in the background or unseen, and at once on return', async () => {
  const { requests, look } = watch(1)
  const lookAway = look()
  await pass(5)
  focusManager.setFocused(false)
  await pass(60)
  focusManager.setFocused(true)
  await pass(20)
  lookAway()
  await pass(60)
  look()
  await pass(13)
  expect(requests).toEqual([0, 65, 77, 145, 157])
})
