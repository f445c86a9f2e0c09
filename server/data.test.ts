import { Readable } from 'node:stream'
import { brotliDecompressSync } from 'node:zlib'
import Fastify, { type FastifyInstance } from 'fastify'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { SampleService } from '../sample-service/index'
import { type ServiceAddresses, serveData } from './data'

const opened: FastifyInstance[] = []
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(async () => {
  vi.restoreAllMocks()
  await Promise.all(opened.splice(0).map((server) => server.close()))
})

/** A live service that shows what reached it, knows one match, and misbehaves on request. */
async function liveService() {
  const seen: { url: string; cookie?: string; agent?: string }[] = []
  const match = { id: 7, status: { type: 'inprogress' }, homeTeam: {}, homeScore: { current: 0 } }
  const server = Fastify({ forceCloseConnections: true })
  opened.push(server)
  server.get('/*', async (request, reply) => {
    const { cookie, 'user-agent': agent } = request.headers
    seen.push({ url: request.url, ...(cookie && { cookie }), ...(agent && { agent }) })
    if (request.url.endsWith('/events/live')) return { events: [match] }
    if (request.url.endsWith('/event/7')) return { event: match }
    if (request.url.endsWith('/alpha2')) return { alpha2: request.headers['x-forwarded-for'] }
    if (request.url.includes('/search/')) return request.query
    if (request.url.endsWith('/failing')) return reply.code(500).send()
    if (request.url.endsWith('/unreadable')) return reply.type('application/json').send('{')
    if (request.url.endsWith('/endless'))
      return reply.type('text/plain').send(Readable.from(endless()))
    if (request.url.endsWith('/moved')) return reply.redirect('http://127.0.0.1:1/elsewhere')
    if (request.url.endsWith('/missing')) return reply.code(404).send({ message: 'gone' })
    if (request.url.endsWith('/slow')) return reply.hijack()
    if (request.url.endsWith('/stuck')) return void reply.hijack().raw.writeHead(200).write('{')
    const isLost = request.url.endsWith('/closing') && seen.length === 1
    if (isLost || request.url.endsWith('/broken')) return void reply.hijack().raw.destroy()
    return reply.send({ from: 'live' })
  })
  return { seen, match, address: await server.listen({ port: 0, host: '127.0.0.1' }) }
}

function* endless() {
  for (;;) yield Buffer.alloc(1_000_000)
}

function dataServer(addresses: ServiceAddresses, answerLimit = 10_000) {
  const sample = {
    answer: async (url: string) => ({ status: 200, type: 'text/plain', body: `sample ${url}` }),
  } as SampleService
  const server = Fastify()
  opened.push(server)
  serveData(server, { addresses, answerLimit, sample })
  return server
}

test('each path goes to its own address, and to the sample service without one', async () => {
  const live = await liveService()
  const server = dataServer({ service: `${live.address}/json`, newsSearch: live.address })

  const answer = await server.inject({ url: '/api/v1/event/7?a=%20b', headers: { cookie: 'id=1' } })
  expect(answer.json()).toEqual({ from: 'live' })
  await server.inject('/news/search?q=x')
  expect(live.seen).toMatchObject([
    { url: '/json/api/v1/event/7?a=%20b' },
    { url: '/news/search?q=x', agent: expect.stringContaining('Mozilla') },
  ])
  expect(live.seen[0]).not.toHaveProperty('cookie')

  for (const url of [
    '/api/v1/team/17/image',
    '/media/img/flags/round/en.png?size=20x',
    '/th?id=N1',
  ]) {
    const { body, headers } = await server.inject({ url, headers: { host: 'app.example:81' } })
    expect(body).toBe(`sample http://app.example:81${url}`)
    expect(headers['access-control-allow-origin']).toBe('*')
  }
})

test('a live service in trouble gives a clear answer, and the operator a line', async () => {
  const live = await liveService()
  const addresses = { service: live.address, image: 'http://127.0.0.1:1' }
  const server = dataServer(addresses)
  const hasty = dataServer(addresses, 100)
  const cases = [
    [server, '/api/v1/missing', 404, 'gone'],
    [server, '/api/v1/moved', 502, 'points to another address'],
    [server, '/api/v1/broken', 502, 'cannot be reached'],
    [server, '/api/v1/endless', 502, 'sends too much'],
    [server, '/api/v1/unreadable', 502, 'sends what cannot be read'],
    [server, '/api/v1/team/17/image', 502, 'cannot be reached'],
    [hasty, '/api/v1/slow', 504, 'took too long'],
    [hasty, '/api/v1/stuck', 504, 'took too long'],
  ] as const
  for (const [asked, url, status, text] of cases) {
    const answer = await asked.inject(url)
    expect(answer.statusCode, url).toBe(status)
    expect(answer.body).toContain(text)
    if (status === 404) expect(console.error).not.toHaveBeenCalled()
    else expect(console.error).toHaveBeenCalledWith(expect.stringContaining(text))
  }
})

test('a question that is lost with its connection is asked once more', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address })
  expect((await server.inject('/api/v1/closing')).json()).toEqual({ from: 'live' })
  expect(live.seen).toHaveLength(2)
  expect(console.error).not.toHaveBeenCalled()
  await server.inject('/api/v1/broken')
  expect(live.seen).toHaveLength(4)
})

const livePath = '/api/v1/sport/football/events/live'

/** Lets time pass for what the server keeps. */
function passTime(milliseconds: number) {
  const before = performance.now.bind(performance)
  vi.spyOn(performance, 'now').mockImplementation(() => before() + milliseconds)
}

test('many who ask for the same are one question to the live service, while its answer is fresh', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address })
  const askAll = (url: string) => Promise.all(Array.from({ length: 20 }, () => server.inject(url)))

  const answers = [...(await askAll(livePath)), ...(await askAll(livePath))]
  for (const answer of answers) expect(answer.json()).toEqual({ events: [live.match] })
  expect(live.seen).toHaveLength(1)
  passTime(3000)
  await askAll(livePath)
  expect(live.seen).toHaveLength(2)

  await askAll('/api/v1/failing')
  await askAll('/api/v1/failing')
  expect(live.seen).toHaveLength(4)
})

test('each search has its own answer, beside others and after them', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address })
  const find = async (q: string) => (await server.inject(`/api/v1/search/all?q=${q}`)).json()
  const own = [{ q: 'a' }, { q: 'b' }]
  expect(await Promise.all([find('a'), find('b')])).toEqual(own)
  expect([await find('a'), await find('b')]).toEqual(own)
})

test('who saw a goal gets no answer from before it', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address })
  const goalsIn = async (url: string) => {
    const { event, events: [match] = [event] } = (await server.inject(url)).json()
    return match.homeScore.current
  }
  expect(await goalsIn('/api/v1/event/7')).toBe(0)
  live.match.homeScore.current = 1
  expect(await goalsIn(livePath)).toBe(1)
  expect(await goalsIn('/api/v1/event/7')).toBe(1)
  expect(live.seen).toHaveLength(3)

  // Neither when the video referee takes it back.
  passTime(60_000)
  expect(await goalsIn(livePath)).toBe(1)
  live.match.homeScore.current = 0
  expect(await goalsIn('/api/v1/event/7')).toBe(0)
  expect(await goalsIn(livePath)).toBe(0)
})

test('an answer comes as small as its asker can read it, and not at all when he has it', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address })
  const ask = (headers: Record<string, string>) => server.inject({ url: livePath, headers })

  const { headers, rawPayload } = await ask({ 'accept-encoding': 'gzip, deflate, br' })
  expect(headers).toMatchObject({
    'content-encoding': 'br',
    'cache-control': 'public, max-age=0, s-maxage=1',
    vary: 'accept-encoding',
  })
  expect(JSON.parse(brotliDecompressSync(rawPayload).toString())).toEqual({ events: [live.match] })
  expect((await ask({})).headers).not.toHaveProperty('content-encoding')
  const again = await ask({ 'if-none-match': String(headers.etag) })
  expect([again.statusCode, again.body]).toEqual([304, ''])
})

test('each asker gets his own country', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address })
  const countryOf = async (address: string) => {
    const headers = { 'x-forwarded-for': address }
    const answer = await server.inject({ url: '/api/v1/country/alpha2', headers })
    expect(answer.headers['cache-control']).toBe('no-store')
    return answer.json().alpha2
  }
  expect(await countryOf('198.51.100.1')).toMatch(/^198.51.100.1, /)
  expect(await countryOf('203.0.113.1')).toMatch(/^203.0.113.1, /)
})

test('nothing but GET below the fixed addresses is passed on', async () => {
  const live = await liveService()
  const server = dataServer({ service: `${live.address}/json` })
  const requests = [
    { url: '/api/v1/%2e%2e/%2e%2e/secret' },
    { url: '/api/v1/../../../secret' },
    { url: '/api/v1/..%2f..%2fsecret' },
    { url: '/api/v1/%252e%252e/secret' },
    { url: '/api/v1/..;/secret' },
    { url: '/api/v1/a\\..\\..\\b' },
    { url: '/api/v1/event/7', method: 'POST' },
    { url: '/api/v1/event/7', method: 'HEAD' },
    { url: '/json/anything' },
  ] as const
  for (const request of requests) {
    expect((await server.inject(request)).statusCode, request.url).toBeGreaterThanOrEqual(400)
  }
  expect(live.seen).toEqual([])
})
