import type { ServerOptions } from './server'

/** Reads the settings of the server from environment variables; the README lists them. */
export function readSettings(env: Record<string, string | undefined>): ServerOptions {
  return {
    port: number('PORT', 8080, (port) => Number.isInteger(port) && port >= 0 && port < 65_536),
    host: env.HOST || 'localhost',
    addresses: {
      service: address('SERVICE_ADDRESS'),
      image: address('IMAGE_ADDRESS'),
      flagService: address('FLAG_SERVICE_ADDRESS'),
      fallbackCrest: address('FALLBACK_CREST_ADDRESS'),
      newsSearch: address('NEWS_SEARCH_ADDRESS'),
      newsThumbnail: address('NEWS_THUMBNAIL_ADDRESS'),
    },
    sample: {
      start: time('SAMPLE_START'),
      speed: number('SAMPLE_SPEED', 1, (speed) => speed >= 0 && speed <= 10_000),
      forRealClocks: true,
    },
  }

  function number(name: string, usual: number, isGood: (value: number) => boolean): number {
    const value = Number(env[name] || usual)
    if (!isGood(value)) throw new Error(`${name} cannot be "${env[name]}"`)
    return value
  }

  function address(name: string): string | undefined {
    const value = env[name]?.replace(/\/+$/, '')
    if (value && !(/^https?:\/\/[^/?#@\s]+(\/[^?#\s]*)?$/.test(value) && URL.canParse(value))) {
      throw new Error(`${name} must be an address such as https://example.org`)
    }
    return value || undefined
  }

  function time(name: string): number | undefined {
    const value = env[name]
    if (!value) return undefined
    const start = Date.parse(value)
    if (start >= Date.UTC(2000) && start < Date.UTC(2101)) return start
    throw new Error(`${name} must be a time from 2000 to 2100, such as 2026-12-31T18:30:00Z`)
  }
}
