import { newsAbout } from '#/data/news'
import { text } from '#/l10n/text'

/** News about a team, a player or a competition of this name. */
export const footballNews = (name: string) => newsAbout(`${name} ${text('football')}`)
