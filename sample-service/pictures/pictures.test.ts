/*
 * Asks for pictures and pages by address, as a client would, against a tiny world whose names and
 * colours are full of markup. The tests look at the answer alone: its status, its type and what
 * its text does or does not contain.
 */
import { expect, test } from 'vitest'
import { answerPicture, type PictureWorld } from './index'

/**
 * Name and primary colour both carry signs that end an attribute or open a tag, so a place that
 * writes either one unescaped shows up in the patterns below.
 */
const hostile = { name: `A"<script>alert('&')</script>`, primary: '"/><script>', secondary: '#fff' }
const onlySeven = (id: number) => (id === 7 ? hostile : null)
const world: PictureWorld = {
  // Ids 101 to 150 are used for crests further down, all with this short name.
  teamOf: (id) => (id > 100 ? { ...hostile, name: '<Ü&' } : onlySeven(id)),
  uniqueTournamentOf: onlySeven,
  playerOf: onlySeven,
  managerOf: onlySeven,
}
const ask = (path: string) => answerPicture(new URL(path, 'http://localhost:8080'), world)

test('every picture is drawn, always the same, and an unknown one is a 404', () => {
  const paths = ['team', 'player', 'manager', 'unique-tournament'].map(
    (kind) => [`/api/v1/${kind}/7/image`, `/api/v1/${kind}/8/image`] as const,
  )
  const flags = '/media/img/flags/round'
  for (const [known, unknown] of [
    ...paths,
    [`${flags}/en.png?size=20x&lossy=1`, `${flags}/qq.png`],
    [`${flags}/wo.png?size=120x&lossy=1`, `${flags}/..%2f..%2fpackage.png`],
  ] as const) {
    expect(ask(known)).toMatchObject({ status: 200, type: 'image/svg+xml' })
    expect(ask(known)).toEqual(ask(known))
    expect(ask(unknown)?.status, unknown).toBe(404)
  }
  expect(ask('/images/wappen/small/515.png?lm=1456997255')?.status).toBe(200)
  // Without /image no route fits, which is null and not a 404.
  expect(ask('/api/v1/team/7')).toBeNull()
})

test('a thumbnail has the size that is asked for', () => {
  expect(ask('/th?id=N1&w=468&h=264')?.body).toContain('width="468" height="264"')
  // An unreadable width falls back to 234, and a height of -5 is raised to 1.
  expect(ask('/th?id=N1&w="><script>&h=-5')?.body).toContain('width="234" height="1"')
})

test('names are only ever text', () => {
  const about = encodeURIComponent(hostile.name)
  const crests = Array.from({ length: 50 }, (_, at) => `/api/v1/team/${at + 101}/image`)
  for (const path of [
    ...crests,
    `/news/search?q=${about}%20Football&qft=sortbydate`,
    `/article/3?about=${about}`,
    `/video/3?title=${about}`,
  ]) {
    expect(ask(path)?.body, path).not.toMatch(/<script|<Ü|="\/>/)
  }
})

test('the news are cards about the subject, with one picture missing', () => {
  const body = ask('/news/search?q=Manchester%20City%20Football&qft=sortbydate')?.body ?? ''
  // The dot stops at a line break, so each match is the title line of one card.
  const titles =
    body.match(/<a class="title" href="http:\/\/localhost:8080\/article\/.*<\/a>/g) ?? []
  expect(titles.length).toBeGreaterThanOrEqual(8)
  expect(titles.every((title) => title.includes('Manchester City'))).toBe(true)
  expect(body.match(/data-src-hq/g)).toHaveLength(titles.length - 1)
  expect(body.match(/<span tabindex="0">\d+[mhd]</g)).toHaveLength(titles.length)
})
