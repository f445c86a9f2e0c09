import type { FastifyInstance } from 'fastify'
import { createServer } from 'vite'

/** Serves the app from its sources and reloads what changes. */
export async function serveSources(server: FastifyInstance): Promise<void> {
  const vite = await createServer({
    // Servers on two ports would spoil each other's prepared libraries.
    cacheDir: `node_modules/.vite/${process.env.PORT ?? 'dev'}`,
    server: { middlewareMode: true, hmr: { server: server.server } },
  })
  server.setNotFoundHandler((request, reply) => {
    reply.hijack()
    vite.middlewares(request.raw, reply.raw)
  })
  server.addHook('onClose', () => vite.close())
}
