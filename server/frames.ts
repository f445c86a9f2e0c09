import { get, type IncomingMessage } from 'node:http'
import { get as getSecurely } from 'node:https'
import { isIP } from 'node:net'
import type { FastifyInstance } from 'fastify'
import { findOpenHost } from './openHost'

/**
 * Stands in each request that is sent from here, so that the server knows its own when it gets one.
 * No host can have this name, and so no proxy does.
 */
const mark = '1.1 verdigrove!'

/**
 * Tells the app whether a page may stand in a frame of another site: its headers say so, and no
 * browser shows them.
 */
export function serveFrames(server: FastifyInstance, findHost = findOpenHost): void {
  server.addHook('onRequest', async ({ headers }, reply) => {
    if (headers.via?.includes(mark)) return reply.code(508).send({ error: 'This asks itself' })
  })
  server.get<{ Querystring: { address?: string } }>('/frames', async (request, reply) => {
    const { address = '' } = request.query
    const agent = request.headers['user-agent'] ?? ''
    const allows = await allowsFrame(address, agent, findHost).catch(() => false)
    return reply.header('access-control-allow-origin', '*').send(allows)
  })
}

async function allowsFrame(
  address: string,
  agent: string,
  findHost: typeof findOpenHost,
  moves = 0,
): Promise<boolean> {
  const url = new URL(address)
  if (!/^https?:$/.test(url.protocol) || moves > 5) return false
  const host = await findHost(url)
  const { statusCode = 0, headers } = await ask(url, agent, host)
  if (statusCode >= 300 && statusCode < 400 && headers.location) {
    return allowsFrame(new URL(headers.location, url).href, agent, findHost, moves + 1)
  }
  const policy = `${headers['content-security-policy'] ?? ''}`
  const ancestors = [...policy.matchAll(/frame-ancestors([^;,]*)/gi)].map(([, who = '']) => who)
  // Where the policy speaks of frames, the older header counts no more.
  const isForAll = ancestors.length
    ? ancestors.every((who) => who.trim() === '*')
    : !headers['x-frame-options']
  return statusCode === 200 && isForAll
}

/** Asks a page of the host that was found for it, and of no other; only the headers are read. */
const ask = (url: URL, agent: string, host: string) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    const options = {
      headers: { 'user-agent': agent, accept: 'text/html', via: mark },
      signal: AbortSignal.timeout(2500),
      autoSelectFamily: false,
      lookup: (_name: string, _options: object, found: (e: null, a: string, f: number) => void) =>
        found(null, host, isIP(host)),
    }
    const read = (response: IncomingMessage) => {
      response.destroy()
      resolve(response)
    }
    const request = url.protocol === 'https:' ? getSecurely : get
    // A site that wants to speak something else than HTTP only closes.
    request(url, options, read).on('error', reject).on('close', reject)
  })
