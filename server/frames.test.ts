import Fastify, { type FastifyInstance } from 'fastify'
import { afterEach, expect, test } from 'vitest'
import { serveFrames } from './frames'
import type { findOpenHost } from './openHost'

const opened: FastifyInstance[] = []
afterEach(async () => {
  await Promise.all(opened.splice(0).map((server) => server.close()))
})

function asker(findHost?: typeof findOpenHost) {
  const server = Fastify({ forceCloseConnections: true })
  opened.push(server)
  serveFrames(server, findHost)
  const ask = async (address: string) =>
    (await server.inject({ url: '/frames', query: { address } })).json()
  return { server, ask }
}

test('a site decides with its headers whether its page may stand in the app', async () => {
  const site = Fastify({ forceCloseConnections: true })
  opened.push(site)
  const policy = (text: string) => ({ 'content-security-policy': text })
  const cases = {
    '/free': [200, {}, true],
    '/old': [200, { 'x-frame-options': 'SAMEORIGIN' }, false],
    '/none': [200, policy("default-src *; frame-ancestors 'none'"), false],
    '/all': [200, { ...policy('frame-ancestors *'), 'x-frame-options': 'DENY' }, true],
    '/gone': [404, {}, false],
    '/moved': [302, { location: '/old' }, false],
    '/moved-well': [302, { location: '/free' }, true],
    '/round': [302, { location: '/round' }, false],
  } as const
  for (const [path, [status, headers]] of Object.entries(cases)) {
    site.get(path, (_request, reply) => reply.code(status).headers(headers).send('<p>'))
  }
  const switching =
    'HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: other\r\n\r\n'
  site.get('/other-protocol', (_request, reply) => void reply.hijack().raw.socket?.write(switching))
  const { port } = new URL(await site.listen({ port: 0, host: '127.0.0.1' }))
  const { ask } = asker(async () => '127.0.0.1')
  for (const [path, [, , allows]] of Object.entries(cases)) {
    expect(await ask(`http://news.example:${port}${path}`), path).toBe(allows)
  }
  expect(await ask(`http://news.example:${port}/other-protocol`)).toBe(false)
  // Who may ask for anything could look around where the server stands.
  expect(await asker().ask(`http://127.0.0.1:${port}/free`)).toBe(false)
  expect(await ask('file:///etc/hosts')).toBe(false)
  expect(await ask('')).toBe(false)
})

test('the server knows itself under any name, and tells nothing of its pages', async () => {
  const { server, ask } = asker(async () => '127.0.0.1')
  server.get('/free', () => '<p>')
  const { port } = new URL(await server.listen({ port: 0, host: '127.0.0.1' }))
  expect(await ask(`http://own.example:${port}/free`)).toBe(false)
  // A proxy may be named after the app.
  const headers = { via: '1.1 verdigrove, 1.1 verdigrove-2' }
  expect((await server.inject({ url: '/free', headers })).statusCode).toBe(200)
})
