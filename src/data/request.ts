import { config } from '#/config'
import { checkConnection } from './connection'
import type { JsonObject } from './record'

/** The outcome of every request. Failures are values: callers test `isError`, nothing throws. */
interface ApiResult<T> {
  readonly data: T
  readonly isError: boolean
  readonly message: string
}

export const errorMessage = 'Error Ocurred'

const success = <T>(data: T): ApiResult<T> => ({
  data,
  isError: false,
  message: errorMessage,
})

const failure = <T>(data: T, message?: string): ApiResult<T> => ({
  data,
  isError: true,
  message: message?.trim() || errorMessage,
})

/** The one header of our own that every request carries. */
const headers = { Accept: '*/*' }
const answerLimit = 30_000

interface RequestOptions {
  /** Aborts the request when nobody wants its answer any more. */
  signal?: AbortSignal | undefined
  /** The message of a failure, made from its reason: a status text or a description. */
  message?: (reason: string) => string
  /** The path to ask when the service refuses the first one. */
  otherwise?: string | undefined
}

interface JsonAnswer {
  status: number
  statusText: string
  /** The decoded body of an answer with status 200, else null. */
  body: JsonObject | null
}

/** A path below the root of a service; each piece of text in it is encoded. */
export function path(parts: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: parts }, ...values.map(encode))
}

/** Half a character, such as a cut emoji, can't be encoded: the sign for an unknown one stands in. */
const encode = (value: string | number) =>
  encodeURIComponent(String(value).replace(/\p{Surrogate}/gu, '\ufffd'))

/** Aborts what takes too long, and what nobody wants any more. */
export function limited(signal?: AbortSignal): AbortSignal {
  const limit = AbortSignal.timeout(answerLimit)
  if (!signal) return limit
  const both = new AbortController()
  for (const each of [signal, limit]) {
    const end = () => both.abort(each.reason)
    if (each.aborted) end()
    else each.addEventListener('abort', end, { signal: both.signal })
  }
  return both.signal
}

/** When the service last answered anything. */
export let lastAnswer = 0

/**
 * Sends a GET and decodes the answer. Every status is handed back;
 * only a lost connection, a missing answer and an unreadable body throw.
 */
async function getJson(path: string, signal?: AbortSignal): Promise<JsonAnswer> {
  const response = await fetch(`${config.serviceAddress}/api/v1${path}`, {
    headers,
    redirect: 'error',
    signal: limited(signal),
  }).catch((error) => {
    if (!signal?.aborted) checkConnection()
    throw error
  })
  const { status, statusText } = response
  if (status !== 200) {
    await response.body?.cancel()
    return { status, statusText, body: null }
  }
  const body: unknown = await response.json()
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw new TypeError('The answer is no JSON object')
  }
  lastAnswer = Date.now()
  return { status, statusText, body: body as JsonObject }
}

/**
 * The frame of every request: GET, test the status, read the body.
 * `empty` is the data of a failed request. Where `read` fills that very list, what it had read
 * before it failed stays.
 */
export async function request<T>(
  path: string,
  read: (body: JsonObject) => T,
  empty: T,
  { signal, message = () => errorMessage, otherwise }: RequestOptions = {},
): Promise<ApiResult<T>> {
  try {
    const answer = await getJson(path, signal)
    const { status, statusText, body } =
      answer.body || !otherwise ? answer : await getJson(otherwise, signal)
    if (body) return success(read(body))
    console.debug(`${path}: status ${status}`)
    return failure(empty, message(statusText))
  } catch (error) {
    if (!signal?.aborted) console.debug(`${path}: ${error}`)
    return failure(empty, message(error instanceof Error ? error.message : String(error)))
  }
}

/**
 * Turns a result into what a query expects: the data, or a throw when the request failed.
 * Only a failed request has null for its data.
 */
export async function dataOf<T>(result: Promise<ApiResult<T | null>>): Promise<T> {
  const { data, isError, message } = await result
  if (isError) throw new Error(message)
  return data as T
}
