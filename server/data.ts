import type { FastifyInstance, FastifyReply } from 'fastify'
import type { SampleAnswer, SampleService } from '../sample-service/index'

/** Where the live service answers. The sample service stands in for each that is missing. */
export interface ServiceAddresses {
  service?: string
  image?: string
  flagService?: string
  fallbackCrest?: string
  newsSearch?: string
  newsThumbnail?: string
}

interface DataOptions {
  addresses: ServiceAddresses
  answerLimit: number
  sample: SampleService
}

/** The live service's answers are handed on in the same form. */
type Answer = SampleAnswer

/** The paths that the app asks for, with the address that serves each. */
const routes: Record<string, keyof ServiceAddresses | 'sample'> = {
  '/api/v1/*': 'service',
  '/api/v1/:kind/:id/image': 'image',
  '/media/img/*': 'flagService',
  '/images/*': 'fallbackCrest',
  '/news/search': 'newsSearch',
  '/th': 'newsThumbnail',
  '/article/*': 'sample',
  '/video/*': 'sample',
}

/** Pages and drawings from outside stand under our own address: they may run nothing there. */
const outsideContent =
  "sandbox; default-src 'none'; style-src 'unsafe-inline'; img-src http: https: data:; media-src http: https:"

/** The news search has only its full page for a desktop browser. */
const desktopBrowser =
  'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 Safari/537.36'

/** Answers the app's requests out of the live service or the sample service. */
export function serveData(server: FastifyInstance, options: DataOptions): void {
  const { addresses, answerLimit, sample } = options
  for (const [url, source] of Object.entries(routes)) {
    const address = source === 'sample' ? undefined : addresses[source]
    if (address) {
      const headers = source === 'newsSearch' ? { 'user-agent': desktopBrowser } : undefined
      server.get(url, { exposeHeadRoute: false }, async (request, reply) =>
        send(reply, await askLiveService(address, request.url, answerLimit, headers)),
      )
    } else {
      server.get(url, async (request, reply) => {
        reply.header('access-control-allow-origin', '*')
        // Its news and videos link to themselves, so it must know where it was asked.
        const address = `${request.protocol}://${request.host}${request.url}`
        return send(reply, await sample.answer(address))
      })
      server.options(url, (_request, reply) =>
        reply
          .code(204)
          .headers({ 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' })
          .send(),
      )
    }
  }
}

function send(reply: FastifyReply, { status, type, body }: Answer) {
  const keep = status === 200 && type.startsWith('image/')
  return reply
    .code(status)
    .headers({
      'content-type': type,
      'cache-control': keep ? 'public, max-age=86400' : 'no-store',
      'content-security-policy': outsideContent,
      'x-content-type-options': 'nosniff',
    })
    .send(body)
}

async function askLiveService(
  address: string,
  path: string,
  answerLimit: number,
  headers: Record<string, string> = {},
): Promise<Answer> {
  const url = new URL(address + path)
  // Dots in a path, or another host before it, would lead out of the address that the settings give.
  if (path[0] !== '/' || url.href !== new URL(address).href.replace(/\/$/, '') + path) {
    return failure(400, 'This is no path of the data service')
  }
  try {
    const response = await fetch(url, {
      headers: { accept: '*/*', ...headers },
      redirect: 'manual',
      signal: AbortSignal.timeout(answerLimit),
    })
    if (response.status >= 300 && response.status < 400) {
      await response.body?.cancel()
      return failure(502, 'The data service points to another address')
    }
    return {
      status: response.status,
      type: response.headers.get('content-type') ?? 'application/octet-stream',
      body: new Uint8Array(await response.arrayBuffer()),
    }
  } catch (error) {
    return error instanceof DOMException && error.name === 'TimeoutError'
      ? failure(504, 'The data service took too long to answer')
      : failure(502, 'The data service cannot be reached')
  }
}

const failure = (status: number, message: string): Answer => ({
  status,
  type: 'application/json',
  body: JSON.stringify({ error: message }),
})
