import { queryOptions } from '@tanstack/react-query'
import { config } from '#/config'
import { newsBrowser } from './newsBrowser'
import { errorMessage, limited, path } from './request'
import { parseUrl } from './url'

const missing = '-'

/** An article of some paper. Its texts and addresses are as the paper wrote them: trust none. */
export interface NewsItem {
  title: string
  snippet: string
  /** Where the article is. */
  url: string | null
  /** Names the picture at the thumbnail service, and its size. */
  picture: string | null
  source: string
  age: string
}

/** The latest articles about something; the search page has them only as a web page. */
export const newsAbout = (search: string) =>
  queryOptions({
    queryKey: ['news', search],
    queryFn: async ({ signal }) => {
      const address = `${config.newsSearchAddress}${path`/news/search?q=${search}`}&qft=sortbydate`
      const answer = await fetch(address, {
        // For the Android app. A browser sends its own, and the server then this one.
        headers: { 'user-agent': newsBrowser },
        signal: limited(signal),
      })
      if (answer.status !== 200) throw new Error(errorMessage)
      return itemsOf(await answer.text(), new URL(address, location.href).href)
    },
  })

/** A parsed document is inert: nothing in it runs or loads. */
function itemsOf(page: string, address: string): NewsItem[] {
  const cards = new DOMParser()
    .parseFromString(page, 'text/html')
    .querySelectorAll('.news-card-body.card-with-cluster')
  return [...cards].flatMap((card) => {
    const textOf = (selector: string) => card.querySelector(selector)?.textContent.trim() || missing
    const attributeOf = (selector: string, name: string) =>
      card.querySelector(selector)?.getAttribute(name) ?? null
    const image = '.image.right > a > img'
    const url = attributeOf('.title', 'href')
    const picture = attributeOf(image, 'data-src-hq') ?? attributeOf(image, 'data-src')
    const age = '.source [tabindex="0"]'
    if (!card.querySelector(age)) return []
    return {
      title: textOf('.title'),
      snippet: textOf('.snippet'),
      url: (url && parseUrl(url, address)?.href) || null,
      picture: picture?.split('/th?').at(1) ?? null,
      source: textOf('.source a'),
      age: textOf(age),
    }
  })
}

/** The address of a picture, as it stands in a strip or twice as large. */
export function newsPictureUrl(picture: string, isLarge: boolean): string {
  const query = isLarge ? picture.replace('w=234&h=132', 'w=468&h=264') : picture
  return `${config.newsThumbnailAddress}/th?${query}`
}
