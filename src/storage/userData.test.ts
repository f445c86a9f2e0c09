import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { openBox } from './box'
import { openUserData, useUserData } from './userData'

test('data about the user is absent, present or unreadable', async () => {
  await openUserData()
  expect(useUserData.getState()).toBe('absent')

  const box = openBox('userDataLocal', () => {})
  const store = async (value: unknown) => {
    await box.change(() => ({ put: [{ key: 'userDataLocal', value }] }))
    await openUserData()
    return useUserData.getState()
  }
  expect(await store({ typeId: 0, 0: { name: 'x' }, 1: true })).toBe('present')
  expect(await store({ typeId: 0, 0: {}, 1: null, 2: 'of a later version' })).toBe('present')
  expect(await store({ typeId: 0, 1: true })).toBe('error')
})
