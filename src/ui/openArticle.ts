import { create } from 'zustand'
import { opensOverApp, openWebPage, safeUrl } from '../platform/webPage'

/** The address of the page that lies over the app; `ArticleSheet` shows it. */
export const useArticle = create<{ url: string | null }>(() => ({ url: null }))

/** Shows an article or a video of another site. */
export const openArticle = (address: string | null) =>
  opensOverApp ? openWebPage(address ?? '') : useArticle.setState({ url: safeUrl(address ?? '') })

export const closeArticle = () => useArticle.setState({ url: null })
