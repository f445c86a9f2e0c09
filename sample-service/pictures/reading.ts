/*
 * Builds the pages that a news card and a video open. Nothing is kept between requests: the
 * article page gives storyAbout the number and name from its address and so arrives at the title
 * and picture of the card that led there.
 */
import { escapeText } from './markup'
import { page } from './page'
import { storyAbout } from './story'

const note =
  'It belongs to the sample data: its people and papers are invented, and nothing in it happened.'

/** The page behind a news card: /article/{number}?about={name} */
export function articlePage(url: URL): string {
  // Takes the first run of digits in the path, or 0 when there is none.
  const number = Number(url.pathname.match(/\d+/)?.[0] ?? 0)
  const { title, snippet, picture } = storyAbout(
    url.searchParams.get('about') || 'Football',
    number,
  )
  return page(
    title,
    `<h1>${escapeText(title)}</h1>
<img src="${escapeText(`${picture}&w=936&h=528`)}" alt="">
<p><strong>${escapeText(snippet)}</strong></p>
<p>This is where the article would go on. ${note}</p>`,
  )
}

/** The page behind a video: /video/{id}?title={title} */
export function videoPage(url: URL): string {
  // An empty title falls back too, which ?? would not do.
  const title = url.searchParams.get('title') || 'Highlights'
  const picture = `/th?id=${encodeURIComponent(url.pathname)}&w=936&h=528`
  return page(
    title,
    `<img src="${escapeText(picture)}" alt="">
<h1>${escapeText(title)}</h1>
<p>This is where the video would play. ${note}</p>`,
  )
}
