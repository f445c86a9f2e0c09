import { phone } from './phone'

type ShareOutcome = 'shared' | 'copied' | 'dismissed' | 'failed'

/** Opens the share sheet; where there is none, the text goes to the clipboard. */
export async function share(text: string, subject: string): Promise<ShareOutcome> {
  const content = { title: subject, text }
  try {
    await (phone ? phone.Share.share(content) : navigator.share(content))
    return 'shared'
  } catch (error) {
    // A browser gives that a name, the phone a message.
    const { name, message } = error as Error
    if (name === 'AbortError' || message === 'Share canceled') return 'dismissed'
  }
  try {
    await navigator.clipboard.writeText(text)
    return 'copied'
  } catch (error) {
    console.debug(`Not shared: ${error}`)
    return 'failed'
  }
}
