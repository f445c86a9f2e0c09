import { createHash } from 'node:crypto'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Fastify from 'fastify'
import { afterAll, expect, test } from 'vitest'
import { serveApp } from './app'

const folder = mkdtempSync(join(tmpdir(), 'app-'))
mkdirSync(join(folder, 'assets'))
writeFileSync(join(folder, 'index.html'), '<script>theme()</script><div id="root"></div>')
writeFileSync(join(folder, 'assets', 'main-a1b2.js'), 'start()')
writeFileSync(join(folder, 'manifest.webmanifest'), '{}')
writeFileSync(join(folder, 'sw.js'), 'keep()')
const server = Fastify()
await serveApp(server, folder)

afterAll(async () => {
  await server.close()
  rmSync(folder, { recursive: true })
})

test.each([
  ['/', 200, 'no-cache', 'root'],
  ['/index.html', 200, 'no-cache', 'root'],
  ['/match/12?tab=1', 200, 'no-cache', 'root'],
  ['/assets/main-a1b2.js', 200, 'public, max-age=31536000, immutable', 'start()'],
  ['/manifest.webmanifest', 200, 'no-cache', '{}'],
  ['/sw.js', 200, 'no-cache', 'keep()'],
  ['/assets/main-old.js', 404, undefined, 'error'],
  ['/missing.png', 404, undefined, 'error'],
  ['/%2e%2e/%2e%2e/etc/passwd', 200, 'no-cache', 'root'],
])('%s gives %i', async (url, status, cache, text) => {
  const answer = await server.inject(url)
  expect(answer.statusCode).toBe(status)
  expect(answer.headers['cache-control']).toBe(cache)
  if (status === 200) expect(answer.headers['x-content-type-options']).toBe('nosniff')
  expect(answer.body).toContain(text)
})

test('the page runs its own inline script and no other', async () => {
  const { headers } = await server.inject('/')
  const hash = createHash('sha256').update('theme()').digest('base64')
  expect(headers['content-security-policy']).toContain(`script-src 'self' 'sha256-${hash}';`)
})
