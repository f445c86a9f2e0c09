import { create } from 'zustand'
import { openOverlay } from '#/navigation/navigation'
import { opensOverApp, openWebPage, safeUrl } from '#/platform/webPage'

/** What `ArticleSheet` shows. */
export const useArticle = create<{ url: string | null }>(() => ({ url: null }))

/** The name of what lies over the app then. */
export const article = 'article'

/** Shows an article or a video of another site. */
export function openArticle(address: string | null): void {
  const url = safeUrl(address ?? '')
  if (!url) return
  if (opensOverApp) {
    openWebPage(url)
  } else {
    useArticle.setState({ url })
    openOverlay(article)
  }
}
