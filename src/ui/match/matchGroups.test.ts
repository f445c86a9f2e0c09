import { expect, test } from 'vitest'
import { type Event, eventFromJson } from '#/data/records/event'
import { matchGroups } from './matchGroups'

/** Matches of the given rounds; their ids go on from `first`. */
const matches = (first: number, ...rounds: number[]) =>
  rounds.map((round, index) => eventFromJson({ id: first + index, roundInfo: { round } }))

/** The round 0 has no title. */
const titleOf = ({ roundInfo }: Event) => (roundInfo?.round ? String(roundInfo.round) : null)

const groupsOf = (past: Event[], coming: Event[]) =>
  matchGroups(past, coming, titleOf).map(({ key, title, events }) => [
    key,
    title,
    events.map(({ id }) => id),
  ])

test('neighbours of one name stand together, also across the present; a match stands once', () => {
  expect(groupsOf(matches(1, 5, 5, 6, 5), matches(4, 5, 5, 6))).toEqual([
    [2, '5', [1, 2]],
    [3, '6', [3]],
    [4, '5', [4, 5]],
    [6, '6', [6]],
  ])
})

test('a match without a title joins those before it', () => {
  expect(groupsOf(matches(1, 0, 5, 0), matches(4, 0, 5, 6))).toEqual([
    [1, '-', [1]],
    [3, '5', [2, 3, 4, 5]],
    [6, '6', [6]],
  ])
})

test('a group keeps its key when older or later matches join it', () => {
  const [past, coming] = [matches(10, 5, 6), matches(20, 6, 7)]
  const keys = groupsOf(past, coming).map(([key]) => key)
  const grown = groupsOf([...matches(1, 4, 5), ...past], [...coming, ...matches(30, 7, 8)])
  expect(grown.map(([key]) => key)).toEqual([1, ...keys, 31])
})
