import { afterEach, expect, test, vi } from 'vitest'
import { queryClient } from './queryClient'
import { teamPresent } from './teamPresent'

afterEach(() => {
  vi.unstubAllGlobals()
  queryClient.clear()
})

test('a half that fails keeps what it had; it takes both to fail', async () => {
  const answers: Record<string, number[] | null> = { last: [1, 2], next: [3, 4] }
  vi.stubGlobal('fetch', async (address: string) => {
    const ids = answers[address.split('/').at(-2) ?? '']
    return ids
      ? Response.json({ events: ids.map((id) => ({ id })) })
      : new Response('', { status: 500 })
  })
  const ids = async () =>
    (await queryClient.fetchQuery({ ...teamPresent(7), staleTime: 0 })).map(({ id }) => id)
  expect(await ids()).toEqual([1, 2, 3, 4])
  // The third match has ended, and the list of those to come can't be had.
  Object.assign(answers, { last: [1, 2, 3], next: null })
  expect(await ids()).toEqual([1, 2, 3, 4])
  answers.last = null
  await expect(ids()).rejects.toThrow()
  queryClient.clear()
  answers.next = [4]
  expect(await ids()).toEqual([4])
})
