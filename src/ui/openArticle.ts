import { openWebPage } from '../platform/webPage'

/** Shows an article or a video of another site. */
export const openArticle = (address: string | null) => openWebPage(address ?? '')
