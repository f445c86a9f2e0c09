import { expect } from 'vitest'
import { type JsonObject, keyOf, listOf, type Reader } from '../src/data/record'
import type { SampleService } from './index'

/** The ways in which tests ask a service; each fails for any status but 200. */
export function asking(service: SampleService) {
  async function ask(path: string): Promise<JsonObject> {
    const { status, body } = await service.answer(`https://host.example/api/v1${path}`)
    expect(status, path).toBe(200)
    return JSON.parse(String(body))
  }
  return {
    ask,
    // biome-ignore lint/suspicious/noExplicitAny: answers whose records belong to single screens
    loose: async (path: string): Promise<any> => ask(path),
    /** Reads a list as the app does, which fails where a key is missing or of the wrong kind. */
    readList: async <T>(path: string, key: string, read: Reader<T>) =>
      keyOf(await ask(path), key, listOf(read)),
  }
}
