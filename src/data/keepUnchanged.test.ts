import { expect, test } from 'vitest'
import { keepUnchanged } from './keepUnchanged'

const match = (id: number, goals: number) => ({ id, score: { goals }, cards: [1, null] })

test('only what has news is new, wherever the rest stands now', () => {
  const before = [match(1, 0), match(2, 0), match(3, 0)]
  const after = [match(2, 1), match(3, 0), match(4, 0)]
  const kept = keepUnchanged(before, after) as typeof after
  expect(kept).toEqual(after)
  expect(kept[0]).not.toBe(before[1])
  expect(kept[0]?.cards).toBe(before[1]?.cards)
  expect(kept[1]).toBe(before[2])
})

test.each([
  ['a list', [match(1, 0), match(2, 0)], [match(1, 0), match(2, 0)], true],
  ['an object', match(1, 0), match(1, 0), true],
  ['a shorter list', [match(1, 0), match(2, 0)], [match(1, 0)], false],
  ['another order', [match(1, 0), match(2, 0)], [match(2, 0), match(1, 0)], false],
  ['a key more', { a: 1 }, { a: 1, b: null }, false],
  ['another key', { a: null }, { b: null }, false],
  ['an empty list for an object', { a: [] }, { a: {} }, false],
  ['a first answer', undefined, [match(1, 0)], false],
  ['nothing', { a: 0 }, { a: null }, false],
])('%s', (_what, before, after, isSame) => {
  const kept = keepUnchanged(before, after)
  expect(kept).toEqual(after)
  expect(kept === before).toBe(isSame)
})
