import { parseUrl } from '#/data/url'
import { phone } from './phone'

/** The address when it is one of a web page, else null: other schemes could run code or open apps. */
export function safeUrl(text: string): string | null {
  const url = parseUrl(text)
  return url && /^https?:$/.test(url.protocol) ? url.href : null
}

/** Whether a web page opens over the app, and closes to it. In a browser it opens beside it. */
export const opensOverApp = !!phone

export function openWebPage(address: string): void {
  const url = safeUrl(address)
  if (!url) return
  if (phone) phone.Browser.open({ url })
  else window.open(url, '_blank', 'noopener')
}
