import { createServer, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { anyList, integer, type JsonObject, keyOf } from './record'

/** What the service does with the next request, and the address that reached it. */
let answer: (response: ServerResponse) => void
let asked: string | undefined
const service = createServer((request, response) => {
  asked = request.url
  answer(response)
})
await new Promise<void>((resolve) => service.listen(0, '127.0.0.1', resolve))
const { port } = service.address() as AddressInfo
vi.stubEnv('VITE_SERVICE_ADDRESS', `http://127.0.0.1:${port}/`)
const { path, request } = await import('./request')
const { fetchCategoryUniqueTournaments } = await import('./categoryUniqueTournaments')

const log: string[] = []
vi.spyOn(console, 'debug').mockImplementation((line) => void log.push(line))
afterEach(() => void log.splice(0))
afterAll(() => {
  service.closeAllConnections()
  service.close()
})

const json = (body: unknown) => (response: ServerResponse) => response.end(JSON.stringify(body))
const status = (code: number, text: string) => (response: ServerResponse) =>
  response.writeHead(code, text).end('{"groups": []}')
const competitions = (...list: unknown[]) => json({ groups: [{ uniqueTournaments: list }] })

test('a good answer gives its records', async () => {
  answer = competitions({ id: 17, name: 'First League' }, { id: 8 })
  const { data, isError, message } = await fetchCategoryUniqueTournaments(1)
  expect(asked).toBe('/api/v1/category/1/unique-tournaments')
  expect(data.map(({ id }) => id)).toEqual([17, 8])
  expect({ isError, message }).toEqual({ isError: false, message: 'Error Ocurred' })

  answer = competitions()
  expect(await fetchCategoryUniqueTournaments(1)).toMatchObject({ data: [], isError: false })
})

test.each<[string, typeof answer, string]>([
  ['another status', status(204, 'No Content'), 'status 204'],
  ['an error status', status(500, 'Broken'), 'status 500'],
  ['an empty body', (response) => response.end(), 'SyntaxError'],
  ['a page in place of JSON', (response) => response.end('<!doctype html>'), 'SyntaxError'],
  ['a body cut short', (response) => response.end('{"groups": [{"uniq'), 'SyntaxError'],
  ['a list as body', json([]), 'no JSON object'],
  ['a missing key', json({}), 'groups: is missing'],
  ['an empty list without a first item', json({ groups: [] }), 'expected an object'],
  [
    'a wrong kind deep inside',
    competitions({ category: { sport: { id: 'x' } } }),
    'uniqueTournaments[0].category.sport.id: expected a whole number',
  ],
  [
    'a redirect to elsewhere',
    (response) => response.writeHead(302, { location: '/elsewhere' }).end(),
    'TypeError',
  ],
  ['a lost connection', (response) => response.destroy(), 'TypeError'],
])('%s gives the error result and a line in the log', async (_case, misbehave, line) => {
  answer = misbehave
  expect(await fetchCategoryUniqueTournaments(1)).toEqual({
    data: [],
    isError: true,
    message: 'Error Ocurred',
  })
  expect(asked).not.toBe('/elsewhere')
  expect(log).toEqual([expect.stringContaining('/category/1/unique-tournaments: ')])
  expect(log[0]).toContain(line)
})

test('no answer for 30 seconds counts as a failure', async () => {
  const limit = AbortSignal.timeout(50)
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(limit)
  // The beginning of an answer is none.
  answer = (response) => void response.writeHead(200).write('{')
  const { signal } = new AbortController()
  expect(await request('/slow', () => 1, 0, { signal })).toMatchObject({ data: 0, isError: true })
  expect(timeout).toHaveBeenCalledWith(30_000)
  expect(log).toEqual([expect.stringContaining('/slow: TimeoutError')])
  timeout.mockRestore()
})

test('a request that nobody wants any more ends, quietly', async () => {
  const controller = new AbortController()
  const closed = new Promise<void>((resolve) => {
    answer = (response) => {
      response.on('close', resolve)
      controller.abort()
    }
  })
  const { isError } = await request('/old', () => 1, 0, { signal: controller.signal })
  expect(isError).toBe(true)
  await closed
  expect(log).toEqual([])
})

test('a request may pass on why it failed', async () => {
  const ask = (message: (reason: string) => string) => request('/x', () => 1, 0, { message })
  answer = status(404, 'Gone Fishing')
  expect((await ask((reason) => reason)).message).toBe('Gone Fishing')
  expect((await ask(() => 'error')).message).toBe('error')
  answer = status(404, ' ')
  expect((await ask((reason) => reason)).message).toBe('Error Ocurred')
  answer = json([])
  expect((await ask((reason) => reason)).message).toBe('The answer is no JSON object')
})

test('a request may keep what it had read before it failed', async () => {
  answer = json({ items: [1, 2, 'three'] })
  const list: number[] = []
  const read = (body: JsonObject) => {
    for (const item of keyOf(body, 'items', anyList)) list.push(integer(item))
    return list
  }
  expect(await request('/x', read, list)).toMatchObject({ data: [1, 2], isError: true })
})

test('text in a path stays one piece of it', () => {
  expect(path`/search/all?q=${'a&b #/é'}&page=${0}`).toBe(
    '/search/all?q=a%26b%20%23%2F%C3%A9&page=0',
  )
  expect(path`/search/${'cut \ud83d'}`).toBe('/search/cut%20%EF%BF%BD')
})
