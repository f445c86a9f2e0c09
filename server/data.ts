import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import type { SampleService } from '../sample-service/index'
import { newsBrowser } from '../src/data/newsBrowser'
import { encode, encodingFor } from './encode'
import { askLiveService } from './liveService'
import { type SharedAnswer, shareAnswers } from './sharedAnswers'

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

/** Where somebody is: the one answer that isn't the same for all. */
const countryPath = '/api/v1/country/alpha2'

/** The paths that the app asks for, with the address that serves each. */
const routes: Record<string, keyof ServiceAddresses | 'sample'> = {
  '/api/v1/*': 'service',
  [countryPath]: 'service',
  '/api/v1/:kind/:id/image': 'image',
  '/media/img/*': 'flagService',
  '/images/*': 'fallbackCrest',
  '/news/search': 'newsSearch',
  '/th': 'newsThumbnail',
  '/article/*': 'sample',
  '/video/*': 'sample',
}

/**
 * The app's paths have no piece that begins with a dot, and no slash, dot or per cent sign in
 * disguise: a server further on could read those as a way out of the address in the settings.
 */
const plainPath = /^(\/(?!\.)([\w.~!*'()-]|%(?!2[ef5]|5c|[01])[\da-f]{2})+)+(\?|$)/i

/** Pages and drawings from outside stand under our own address: they may run nothing there. */
const outsideContent =
  "sandbox; default-src 'none'; style-src 'unsafe-inline'; img-src http: https: data:; media-src http: https:"

/** Answers the app's requests out of the live service or the sample service. */
export function serveData(server: FastifyInstance, options: DataOptions): void {
  const { addresses, answerLimit, sample } = options
  const share = shareAnswers()

  for (const [url, source] of Object.entries(routes)) {
    const address = source === 'sample' ? undefined : addresses[source]
    if (!address) {
      serveSample(server, url, sample)
      continue
    }
    server.get(url, { exposeHeadRoute: false, compress: false }, async (request, reply) => {
      const path = request.url
      if (!plainPath.test(path)) return refuse(reply)
      const asker = url === countryPath ? askerOf(request) : ''
      const headers = {
        ...(source === 'newsSearch' && { 'user-agent': newsBrowser }),
        ...(asker && { 'x-forwarded-for': asker }),
      }
      const answer = await share(asker + path, () =>
        askLiveService(address, path, answerLimit, headers),
      )
      return sendShared(request, reply, answer, !asker)
    })
  }
}

function serveSample(server: FastifyInstance, url: string, sample: SampleService): void {
  server.get(url, async (request, reply) => {
    // Its news and videos link to themselves, so it must know where it was asked.
    const address = `${request.protocol}://${request.host}${request.url}`
    if (!URL.canParse(address)) return refuse(reply)
    const { status, type, body } = await sample.answer(address)
    return reply
      .code(status)
      .headers({ ...headersOf(status, type), 'access-control-allow-origin': '*' })
      .send(body)
  })
  server.options(url, (_request, reply) =>
    reply
      .code(204)
      .headers({ 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' })
      .send(),
  )
}

/** The addresses that a request came through, its sender's first. */
const askerOf = ({ headers, ip }: FastifyRequest) =>
  [headers['x-forwarded-for'] ?? [], ip].flat().join(', ')

const refuse = (reply: FastifyReply) =>
  reply.code(400).send({ error: 'This is no path of the data service' })

async function sendShared(
  request: FastifyRequest,
  reply: FastifyReply,
  { status, type, body, etag, encoded }: SharedAnswer,
  isForAll: boolean,
) {
  reply.code(status).headers(headersOf(status, type))
  if (status === 200 && isForAll) {
    reply.headers({ etag, vary: 'accept-encoding' })
    // A cache in front may answer in our place for a second; whoever asks again asks it or us.
    if (!isPicture(type)) reply.header('cache-control', 'public, max-age=0, s-maxage=1')
    if (request.headers['if-none-match'] === etag) return reply.code(304).send()
  }
  const encoding = /json|text|svg/.test(type) && encodingFor(request.headers['accept-encoding'])
  if (!encoding) return reply.send(body)
  return reply.header('content-encoding', encoding).send(await encode(body, encoding, encoded))
}

const headersOf = (status: number, type: string) => ({
  'content-type': type,
  'cache-control': status === 200 && isPicture(type) ? 'public, max-age=86400' : 'no-store',
  'content-security-policy': outsideContent,
  'x-content-type-options': 'nosniff',
})

const isPicture = (type: string) => type.startsWith('image/')
