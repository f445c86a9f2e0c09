import Fastify, { type FastifyInstance } from 'fastify'
import { afterEach, expect, test } from 'vitest'
import { isOpen, serveFrames } from './frames'

const opened: FastifyInstance[] = []
afterEach(async () => {
  await Promise.all(opened.splice(0).map((server) => server.close()))
})

const asker = (
  ...args: Parameters<typeof serveFrames> extends [unknown, ...infer R] ? R : never
) => {
  const server = Fastify()
  opened.push(server)
  serveFrames(server, ...args)
  return async (address: string) =>
    (await server.inject({ url: '/frames', query: { address } })).json()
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
  const { port } = new URL(await site.listen({ port: 0, host: '127.0.0.1' }))
  const ask = asker(async () => ({ address: '127.0.0.1', family: 4 }))
  for (const [path, [, , allows]] of Object.entries(cases)) {
    expect(await ask(`http://news.example:${port}${path}`), path).toBe(allows)
  }
  // Who may ask for anything could look around where the server stands.
  expect(await asker()(`http://127.0.0.1:${port}/free`)).toBe(false)
  expect(await ask('file:///etc/hosts')).toBe(false)
  expect(await ask('')).toBe(false)
})

test.each([
  ['127.0.0.1', false],
  ['10.1.2.3', false],
  ['169.254.169.254', false],
  ['192.168.0.1', false],
  ['::1', false],
  ['::ffff:10.0.0.1', false],
  ['fd00::1', false],
  ['fe80::1', false],
  ['2002:7f00:1::', false],
  ['93.184.216.34', true],
  ['2606:2800:220:1::1', true],
])('%s is on the open internet: %j', (address, open) => {
  expect(isOpen(address)).toBe(open)
})
