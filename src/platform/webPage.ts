/** The address when it is one of a web page, else null: other schemes could run code or open apps. */
export function safeUrl(text: string): string | null {
  if (!URL.canParse(text)) return null
  const { protocol, href } = new URL(text)
  return protocol === 'https:' || protocol === 'http:' ? href : null
}

export function openWebPage(address: string): void {
  const url = safeUrl(address)
  if (url) window.open(url, '_blank', 'noopener')
}
