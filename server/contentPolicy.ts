import { createHash } from 'node:crypto'

/** Only the app's own scripts run: its files, and those that stand in the page itself. */
export function contentPolicy(page: string): string {
  const inlineScripts = [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, code = '']) => `'sha256-${createHash('sha256').update(code).digest('base64')}'`,
  )
  return [
    "default-src 'self'",
    `script-src ${["'self'", ...inlineScripts].join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    'img-src http: https: data: blob:',
    'connect-src http: https:',
    'frame-src http: https:',
    "object-src 'none'",
    "base-uri 'none'",
  ].join('; ')
}
