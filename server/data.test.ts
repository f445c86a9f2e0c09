import Fastify, { type FastifyInstance } from 'fastify'
import { afterEach, expect, test } from 'vitest'
import type { SampleService } from '../sample-service/index'
import { serveData } from './data'

const opened: FastifyInstance[] = []
afterEach(async () => {
  await Promise.all(opened.splice(0).map((server) => server.close()))
})

/** A live service that shows what reached it, and misbehaves on request. */
async function liveService() {
  const seen: { url: string; cookie?: string; agent?: string }[] = []
  const server = Fastify({ forceCloseConnections: true })
  opened.push(server)
  server.get('/*', (request, reply) => {
    const { cookie, 'user-agent': agent } = request.headers
    seen.push({ url: request.url, ...(cookie && { cookie }), ...(agent && { agent }) })
    if (request.url.endsWith('/moved')) return reply.redirect('http://127.0.0.1:1/elsewhere')
    if (request.url.endsWith('/missing')) return reply.code(404).send({ message: 'gone' })
    if (request.url.endsWith('/slow')) return reply.hijack()
    if (request.url.endsWith('/stuck')) return void reply.hijack().raw.writeHead(200).write('{')
    if (request.url.endsWith('/broken')) return void reply.hijack().raw.destroy()
    return reply.send({ from: 'live' })
  })
  return { seen, address: await server.listen({ port: 0, host: '127.0.0.1' }) }
}

function dataServer(addresses: Parameters<typeof serveData>[1]['addresses']) {
  const sample = {
    answer: async (url: string) => ({ status: 200, type: 'text/plain', body: `sample ${url}` }),
  } as SampleService
  const server = Fastify()
  opened.push(server)
  serveData(server, { addresses, answerLimit: 200, sample })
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

test('a live service in trouble gives a clear answer', async () => {
  const live = await liveService()
  const server = dataServer({ service: live.address, image: 'http://127.0.0.1:1' })
  const cases = [
    ['/api/v1/missing', 404, 'gone'],
    ['/api/v1/moved', 502, 'another address'],
    ['/api/v1/slow', 504, 'too long'],
    ['/api/v1/stuck', 504, 'too long'],
    ['/api/v1/broken', 502, 'cannot be reached'],
    ['/api/v1/team/17/image', 502, 'cannot be reached'],
  ] as const
  for (const [url, status, text] of cases) {
    const answer = await server.inject(url)
    expect(answer.statusCode, url).toBe(status)
    expect(answer.body).toContain(text)
  }
})

test('nothing but GET below the fixed addresses is passed on', async () => {
  const live = await liveService()
  const server = dataServer({ service: `${live.address}/json` })
  const requests = [
    { url: '/api/v1/%2e%2e/%2e%2e/secret' },
    { url: '/api/v1/../../../secret' },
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
