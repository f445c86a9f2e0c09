import { QueryClient } from '@tanstack/react-query'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { config } from '#/config'
import { remoteConfig } from './remoteConfig'

const cloud = vi.hoisted(() => ({ fetchValues: vi.fn(), textOf: vi.fn(), isAskedFor: vi.fn() }))
vi.mock('./cloudBackend', () => {
  cloud.isAskedFor()
  return cloud
})
const isServerThere = vi.hoisted(() => vi.fn(async () => true))
vi.mock('#/platform/startAgain', () => ({ isServerThere }))
vi.mock('#/config', () => ({ config: { cloud: {} } }))

const load = () => new QueryClient().fetchQuery(remoteConfig)

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {})
})
afterEach(() => vi.restoreAllMocks())

test('the library is asked for only when it can be had', async () => {
  isServerThere.mockResolvedValue(false)
  await expect(load()).rejects.toThrow()
  expect(cloud.isAskedFor).not.toHaveBeenCalled()
  isServerThere.mockResolvedValue(true)
  cloud.textOf.mockReturnValue('{"a":1}')
  expect(await load()).toEqual({ a: 1 })
})

test('values that were fetched before serve while a fetch fails', async () => {
  cloud.fetchValues.mockRejectedValue(new Error('Offline'))
  cloud.textOf.mockReturnValue('{"a":1}')
  expect(await load()).toEqual({ a: 1 })
  expect(console.debug).toHaveBeenCalledOnce()
})

test('without a project the defaults hold and nothing is fetched', async () => {
  cloud.fetchValues.mockClear()
  Object.assign(config, { cloud: null })
  await expect(load()).rejects.toThrow('"init" is not valid JSON')
  expect(cloud.fetchValues).not.toHaveBeenCalled()
})
