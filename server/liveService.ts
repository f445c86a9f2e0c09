import { matchesIn, type ToldMatch } from './matchNews'
import { report } from './report'

export interface Answer {
  status: number
  type: string
  body: Buffer
}

export interface LiveAnswer extends Answer {
  matches: ToldMatch[]
}

/** In bytes: several times the longest list of matches. */
const largestAnswer = 10_000_000

/** Asks the live service. Whatever goes wrong is an answer too, and is told to the operator. */
export async function askLiveService(
  address: string,
  path: string,
  answerLimit: number,
  headers: Record<string, string> = {},
): Promise<LiveAnswer> {
  const tell = (trouble: string, details = '') =>
    report(`${new URL(address).host} ${trouble}`, `${path} ${details}`)
  const fail = (status: number, trouble: string, details?: string): LiveAnswer => {
    tell(trouble, details)
    const body = Buffer.from(JSON.stringify({ error: `The data service ${trouble}` }))
    return { status, type: 'application/json', body, matches: [] }
  }
  const signal = AbortSignal.timeout(answerLimit)
  try {
    const ask = () =>
      fetch(address + path, { headers: { accept: '*/*', ...headers }, redirect: 'manual', signal })
    const response = await ask().catch((error) => {
      if (isClosed(error)) return ask()
      throw error
    })
    const { status } = response
    if (status >= 300 && status < 400) {
      await response.body?.cancel()
      return fail(502, 'points to another address')
    }
    // There are no line-ups of some matches and no pictures of some players.
    if (!response.ok && status !== 404) tell(`answers with status ${status}`)
    const type = response.headers.get('content-type') ?? 'application/octet-stream'
    const body = await bodyOf(response)
    const isData = response.ok && type.startsWith('application/json')
    return { status, type, body, matches: isData ? matchesIn(JSON.parse(body.toString())) : [] }
  } catch (error) {
    if (error instanceof TooLarge) return fail(502, 'sends too much')
    if (error instanceof SyntaxError) return fail(502, 'sends what cannot be read')
    if (error instanceof DOMException && error.name === 'TimeoutError') {
      return fail(504, 'took too long to answer')
    }
    return fail(502, 'cannot be reached', String((error as Error).cause ?? error))
  }
}

/** The service may close a kept connection just as a question leaves on it. */
const isClosed = ({ cause }: { cause?: { code?: string } }) =>
  ['UND_ERR_SOCKET', 'ECONNRESET'].includes(cause?.code ?? '')

class TooLarge extends Error {}

async function bodyOf(response: Response): Promise<Buffer> {
  const pieces: Uint8Array[] = []
  let size = 0
  for await (const piece of response.body ?? []) {
    size += piece.length
    if (size > largestAnswer) throw new TooLarge()
    pieces.push(piece)
  }
  return Buffer.concat(pieces)
}
