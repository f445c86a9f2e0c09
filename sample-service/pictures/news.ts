/*
 * Builds the page of a news search. The query is cut down to a subject, which seeds the generator
 * and so settles the cards, and each card links to an article address with the same subject and
 * story number.
 */
import { Random } from '../world/random'
import { escapeText } from './markup'
import { page } from './page'
import { storyAbout } from './story'

const papers = [
  'Aldermere Times',
  'Pennyfield Post',
  'Corvale Sport',
  'Brackwater Echo',
  'Lindenmoor Courier',
  'The Far Corner Flag',
] as const

/**
 * Cards take these from the front, newest first; there have to be as many as the largest amount,
 * 12.
 */
const ages = ['8m', '45m', '2h', '5h', '9h', '14h', '1d', '2d', '3d', '5d', '6d', '9d'] as const

/** The search is for a name and, after a blank, the word for football in some language. */
const subjectOf = (search: string) => search.trim().replace(/\s+\S+$/, '')

function cardsAbout(subject: string, origin: string): string[] {
  const random = new Random('news', subject)
  const amount = random.between(8, 12)
  // Numbers run on from here, 40, 41, 42, so up to twelve cards meet twelve different stories.
  const first = random.between(0, 99)
  const withoutPicture = random.between(0, amount - 1)
  return ages.slice(0, amount).map((age, at) => {
    const number = first + at
    const { title, snippet, picture } = storyAbout(subject, number)
    const address = `${origin}/article/${number}?about=${encodeURIComponent(subject)}`
    const image = `<div class="image right"><a><img data-src-hq="${escapeText(`${picture}&w=234&h=132`)}"></a></div>`
    return `<div class="news-card-body card-with-cluster">
  <a class="title" href="${escapeText(address)}">${escapeText(title)}</a>
  <div class="snippet">${escapeText(snippet)}</div>
  ${at === withoutPicture ? '' : image}
  <div class="source"><a>${random.pick(papers)}</a><span tabindex="0">${age}</span></div>
</div>`
  })
}

export function newsPage(url: URL): string {
  // "Manchester City Football" becomes "Manchester City"; a single word has no blank before it and
  // stays whole.
  const subject = subjectOf(url.searchParams.get('q') ?? '')
  return page(`News: ${subject}`, subject ? cardsAbout(subject, url.origin).join('\n') : '')
}
