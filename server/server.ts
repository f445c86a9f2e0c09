import { once } from 'node:events'
import compress from '@fastify/compress'
import Fastify, { type FastifyError } from 'fastify'
import {
  createSampleService,
  type SampleOptions,
  type SampleService,
} from '../sample-service/index'
import { serveApp } from './app'
import { type ServiceAddresses, serveData } from './data'
import { serveFrames } from './frames'
import { report } from './report'

export interface ServerOptions {
  /** 0 takes any free port. */
  port?: number
  host?: string
  /** The folder of the built app, or 'dev' to build each file when it is asked for. */
  app?: string
  addresses?: ServiceAddresses
  /** Milliseconds that a live service may take for an answer. */
  answerLimit?: number
  sample?: SampleOptions
}

export interface RunningServer {
  /** Such as http://localhost:8080 */
  address: string
  sample: SampleService
  close(): Promise<void>
}

/** Serves the app and the data it asks for. Fails when the port is taken. */
export async function startServer(options: ServerOptions = {}): Promise<RunningServer> {
  const {
    port = 0,
    host = 'localhost',
    app = 'dist',
    addresses = {},
    answerLimit = 25_000,
  } = options
  const sample = createSampleService(options.sample)
  const server = Fastify({
    forceCloseConnections: true,
    // Who asks on and on without waiting would fill the memory. Others just connect anew.
    maxRequestsPerSocket: 1000,
    // The app only asks, and sends nothing. (0 would stand for the usual megabyte.)
    bodyLimit: 1,
    // In milliseconds, for a whole request; Node.js alone would give its head more than that.
    requestTimeout: 30_000,
    http: { headersTimeout: 30_000 },
    // Ends a connection on which nothing moves. An answer may wait twice for the live service.
    connectionTimeout: 3 * answerLimit,
  })
  // Of many requests sent at once, each is looked at when the answer before it has left.
  server.addHook('onRequest', async (_request, { raw }) => {
    if (!raw.socket) await once(raw, 'socket')
  })

  server.setErrorHandler<FastifyError>((error, { method, routeOptions }, reply) => {
    const { statusCode = 500, message } = error
    if (statusCode < 500) return reply.code(statusCode).send({ error: message })
    report(`${method} ${routeOptions.url ?? 'of a page'} failed`, error.stack ?? message)
    return reply.code(statusCode).send({ error: 'The server made a mistake' })
  })
  await server.register(compress)
  serveData(server, { addresses, answerLimit, sample })
  serveFrames(server)
  if (app === 'dev') {
    const { serveSources } = await import('./dev')
    await serveSources(server)
  } else {
    await serveApp(server, app)
  }

  const address = new URL(await server.listen({ port, host }))
  if (host === 'localhost') address.hostname = host
  return { address: address.origin, sample, close: () => server.close() }
}
