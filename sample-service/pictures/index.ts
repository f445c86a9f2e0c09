/*
 * Turns the address of a request into a status, a content type and a body, or into null when no
 * route fits. Routes are tried from top to bottom on the path alone; the query counts just for the
 * thumbnail and the web pages. Drawings pass through one check that makes a 404 of a null body,
 * while web pages are answered with 200 whatever their query holds.
 */
import { drawCrest, neutralCrest } from './crest'
import { readFlag } from './flag'
import { drawLogo } from './logo'
import { newsPage } from './news'
import { drawManager, drawPlayer } from './portrait'
import { articlePage, videoPage } from './reading'
import type { PictureWorld } from './subject'
import { drawThumbnail } from './thumbnail'

export type { PictureWorld } from './subject'

interface PictureAnswer {
  status: number
  type: string
  body: string
}

const picture = (body: string | null): PictureAnswer =>
  body === null
    ? { status: 404, type: 'text/plain; charset=utf-8', body: 'No such picture' }
    : { status: 200, type: 'image/svg+xml', body }

const webPage = (body: string): PictureAnswer => ({
  status: 200,
  type: 'text/html; charset=utf-8',
  body,
})

/**
 * A null subject passes straight through the && and becomes the 404, so draw is not called without
 * somebody to draw.
 */
function drawnFor<T>(id: number, subject: T | null, draw: (id: number, subject: T) => string) {
  return picture(subject && draw(id, subject))
}

function imageOf(kind: string | undefined, id: number, world: PictureWorld): PictureAnswer {
  switch (kind) {
    case 'team':
      return drawnFor(id, world.teamOf(id), drawCrest)
    case 'player':
      return drawnFor(id, world.playerOf(id), drawPlayer)
    case 'manager':
      return drawnFor(id, world.managerOf(id), drawManager)
    // The pattern in answerPicture lets four kinds through, so unique-tournament is what lands
    // here.
    default:
      return drawnFor(id, world.uniqueTournamentOf(id), drawLogo)
  }
}

/** Null when the address is none of a picture or page; status 404 for an unknown id or flag. */
export function answerPicture(url: URL, world: PictureWorld): PictureAnswer | null {
  const path = url.pathname
  const image = path.match(/^\/api\/v1\/(team|player|manager|unique-tournament)\/(\d+)\/image$/)
  // /api/v1/team/7/image gives the kind 'team' and the id 7; as the pattern takes digits only, no
  // sign or fraction gets this far.
  if (image) return imageOf(image[1], Number(image[2]), world)
  const flag = path.match(/^\/media\/img\/flags\/round\/([^/]+)\.png$/)
  if (flag) return picture(readFlag(flag[1] ?? ''))
  if (path === '/images/wappen/small/515.png') return picture(neutralCrest)
  if (path === '/th') return picture(drawThumbnail(url.searchParams))
  if (path === '/news/search') return webPage(newsPage(url))
  if (path.startsWith('/article/')) return webPage(articlePage(url))
  if (path.startsWith('/video/')) return webPage(videoPage(url))
  return null
}
