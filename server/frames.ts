import { lookup } from 'node:dns/promises'
import { get, type IncomingMessage } from 'node:http'
import { get as getSecurely } from 'node:https'
import { BlockList, isIPv6 } from 'node:net'
import type { FastifyInstance } from 'fastify'

/** Networks that are not the open internet: nobody may have us look around in there. */
const closedNetworks = new BlockList()
for (const network of [
  '0.0.0.0/8',
  '10.0.0.0/8',
  '100.64.0.0/10',
  '127.0.0.0/8',
  '169.254.0.0/16',
  '172.16.0.0/12',
  '192.0.0.0/24',
  '192.168.0.0/16',
  '198.18.0.0/15',
  '224.0.0.0/3',
]) {
  const [address = '', length] = network.split('/')
  closedNetworks.addSubnet(address, Number(length))
}

/** In IPv6 the open internet begins with 2 or 3, but for two tunnels back into IPv4. */
export const isOpen = (address: string) =>
  isIPv6(address)
    ? /^[23]/.test(address) && !/^(2002|2001:0?):/.test(address)
    : !closedNetworks.check(address)

interface Host {
  address: string
  family: number
}

async function findOpenHost(name: string): Promise<Host> {
  const host = await lookup(name, { verbatim: false })
  if (!isOpen(host.address)) throw new Error(`${name} is not on the open internet`)
  return host
}

/**
 * Tells the app whether a page may stand in a frame of another site: its headers say so, and no
 * browser shows them.
 */
export function serveFrames(server: FastifyInstance, findHost = findOpenHost): void {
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
  const host = await findHost(url.hostname.replace(/^\[|\]$/g, ''))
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
const ask = (url: URL, agent: string, { address, family }: Host) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    const options = {
      headers: { 'user-agent': agent, accept: 'text/html' },
      signal: AbortSignal.timeout(2500),
      autoSelectFamily: false,
      lookup: (_name: string, _options: object, found: (e: null, a: string, f: number) => void) =>
        found(null, address, family),
    }
    const read = (response: IncomingMessage) => {
      response.destroy()
      resolve(response)
    }
    const request = url.protocol === 'https:' ? getSecurely : get
    request(url, options, read).on('error', reject)
  })
