export type ShareOutcome = 'shared' | 'copied' | 'dismissed' | 'failed'

/** Opens the share sheet; where there is none, the text goes to the clipboard. */
export async function share(text: string, subject: string): Promise<ShareOutcome> {
  try {
    await navigator.share({ title: subject, text })
    return 'shared'
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed'
  }
  try {
    await navigator.clipboard.writeText(text)
    return 'copied'
  } catch (error) {
    console.debug(`Not shared: ${error}`)
    return 'failed'
  }
}
