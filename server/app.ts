import { readFile } from 'node:fs/promises'
import { extname, resolve } from 'node:path'
import files from '@fastify/static'
import type { FastifyInstance, FastifyReply } from 'fastify'
import { contentPolicy } from './contentPolicy'

/** Serves the built app: its files, and its one page under every path that names no file. */
export async function serveApp(server: FastifyInstance, folder: string): Promise<void> {
  const root = resolve(folder)

  async function sendPage(reply: FastifyReply) {
    const page = await readFile(resolve(root, 'index.html'), 'utf8')
    return reply
      .type('text/html; charset=utf-8')
      .headers({
        'cache-control': 'no-cache',
        'content-security-policy': `${contentPolicy(page)}; frame-ancestors 'self'`,
        'x-content-type-options': 'nosniff',
      })
      .send(page)
  }

  await server.register(files, {
    root,
    index: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => {
      // The names of built files hold a hash of their content.
      const hashed = path.startsWith(resolve(root, 'assets'))
      reply.header('cache-control', hashed ? 'public, max-age=31536000, immutable' : 'no-cache')
      reply.header('x-content-type-options', 'nosniff')
    },
  })
  server.get('/', (_request, reply) => sendPage(reply))
  server.get('/index.html', (_request, reply) => sendPage(reply))
  server.setNotFoundHandler((request, reply) => {
    const [path = ''] = request.url.split('?', 1)
    const isPage =
      /^(GET|HEAD)$/.test(request.method) && !extname(path) && !path.startsWith('/assets/')
    return isPage ? sendPage(reply) : reply.code(404).send({ error: 'There is nothing here' })
  })
}
