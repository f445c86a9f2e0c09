import { subscribe } from 'node:diagnostics_channel'
import { once } from 'node:events'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { connect, type Socket } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { afterAll, expect, test, vi } from 'vitest'
import { startServer } from './server'

const app = mkdtempSync(join(tmpdir(), 'app-'))
const addresses = { service: 'http://127.0.0.1:1' }
const server = await startServer({ host: '127.0.0.1', app, addresses })
afterAll(async () => {
  await server.close()
  rmSync(app, { recursive: true })
})

test.each([
  ['GET /%ff HTTP/1.1', 'a.example'],
  ['GET http://a.example/api/v1/event/7 HTTP/1.1', 'a.example'],
  ['GET /article/1 HTTP/1.1', 'a b'],
])('%s for the host %s is refused', async (line, host) => {
  const socket = connect(Number(new URL(server.address).port), '127.0.0.1')
  socket.write(`${line}\r\nHost: ${host}\r\nConnection: close\r\n\r\n`)
  expect(await text(socket)).toContain('HTTP/1.1 400 ')
})

test('who sends a body that never ends is refused at once', async () => {
  const socket = connect(Number(new URL(server.address).port), '127.0.0.1')
  socket.write(
    'POST / HTTP/1.1\r\nHost: a\r\nContent-Type: text/plain\r\nTransfer-Encoding: chunked\r\n\r\n5\r\nhello\r\n',
  )
  expect(await text(socket)).toContain('HTTP/1.1 413 ')
})

test('who takes no answer has no further one made, and is cut off', async () => {
  writeFileSync(join(app, 'large.txt'), Buffer.alloc(20_000_000))
  const impatient = await startServer({ host: '127.0.0.1', app, answerLimit: 100 })
  const made = vi.spyOn(impatient.sample, 'answer')
  const asked = new Promise<{ socket: Socket }>((resolve) =>
    subscribe('http.server.request.start', (message) => resolve(message as { socket: Socket })),
  )
  const reader = connect(Number(new URL(impatient.address).port), '127.0.0.1').pause()
  for (const path of ['/large.txt', '/article/1']) {
    reader.write(`GET ${path} HTTP/1.1\r\nHost: a.example\r\n\r\n`)
  }
  await once((await asked).socket, 'close')
  expect(made).not.toHaveBeenCalled()
  reader.destroy()
  await impatient.close()
})

test('who asks on and on without waiting has only so much kept for him', async () => {
  const socket = connect(Number(new URL(server.address).port), '127.0.0.1')
  const ask = (connection: string) =>
    `GET /none.txt HTTP/1.1\r\nHost: a.example\r\nConnection: ${connection}\r\n\r\n`
  socket.write(ask('keep-alive').repeat(1200) + ask('close'))
  expect((await text(socket)).match(/HTTP\/1.1 404 /g)).toHaveLength(1000)
})

test('of its own mistakes the server tells the operator, and the asker only that there was one', async () => {
  const lines = vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(server.sample, 'answer').mockRejectedValue(new Error('The secret is 7'))
  const answer = await fetch(`${server.address}/article/1`)
  expect(answer.status).toBe(500)
  expect(await answer.text()).not.toContain('secret')
  expect(lines).toHaveBeenCalledWith(expect.stringMatching(/GET \/article\/\* .*The secret is 7/))
  vi.restoreAllMocks()
})
