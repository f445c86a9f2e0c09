import { QueryClient } from '@tanstack/react-query'
import { afterEach, expect, test, vi } from 'vitest'
import { allowsFrame } from './frames'

afterEach(() => vi.unstubAllGlobals())

test('a page without encryption stands in no encrypted one, whatever its site allows', async () => {
  vi.stubGlobal('fetch', async () => Response.json(true))
  const isAllowed = (app: string, url: string) => {
    vi.stubGlobal('location', new URL(app))
    return new QueryClient().fetchQuery(allowsFrame(url))
  }
  expect(await isAllowed('https://app.example', 'http://paper.example/1')).toBe(false)
  expect(await isAllowed('https://app.example', 'https://paper.example/1')).toBe(true)
  expect(await isAllowed('http://app.example', 'http://paper.example/1')).toBe(true)
})
