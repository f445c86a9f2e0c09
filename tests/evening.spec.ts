/*
 * Leaves one page open while hours of football go by, and checks that it keeps up: line-ups,
 * kick-offs, tables, a player's matches and live counts. A test first notes or checks the state
 * before the event, then moves time on with passTime, and then looks at the same place again. The
 * first look matters, because without it a page that had the later state from the start would pass
 * too.
 */
import type { Lineups } from '../src/data/lineups'
import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import { ask, headerOf, liveMatches, openTab, rowOf } from './matches'

// Each looks at one place all the while, as somebody does who waits for news.
test.use({ speed: 0 })

test.describe('before a match', () => {
  test.use({ clock: '2026-12-31T17:45:00Z', allowedErrors: /lineups/ })

  test('line-ups show when they are announced, and its competition tells the kick-off', async ({
    page,
    server: { sample },
    passTime,
  }) => {
    const { events } = await ask<{ events: Event[] }>(sample, '/team/4781/events/next/0')
    const [{ id, tournament, homeTeam }] = events as [Event]
    await page.goto(`/match/${id}`)
    const lineups = await openTab(page, 'Lineups')
    const players = lineups.getByRole('list', { name: homeTeam?.name ?? '' })
    // The clock reads about 17:46 here and 18:01 after the next step. The line-ups have to appear
    // in between, an hour before the kick-off at 19:00.
    await passTime(60)
    await expect(players).toBeHidden()
    await passTime(15 * 60)
    await expect(players).toBeVisible()

    await page.goto(`/competition/${tournament?.uniqueTournament?.id}`)
    const tile = page
      .getByRole('link')
      .filter({ hasText: `${homeTeam?.name}` })
      .first()
    await expect(tile).toContainText('19:00')
    // Leads to about 19:06, so the tile has to change from the time of kick-off to a minute of
    // play.
    await passTime(65 * 60)
    await expect(tile).toContainText(/\d'/)
  })
})

/**
 * A match in its second half is near enough to its end for the 55 minutes that the tests let pass.
 */
const isLate = ({ status }: Event) => status?.description === '2nd half'

test('a table follows the final whistle', async ({ page, server: { sample }, passTime }) => {
  const matches = await liveMatches(sample)
  const { tournament, homeTeam } = matches.find(isLate) as Event
  await page.goto(`/competition/${tournament?.uniqueTournament?.id}`)
  const table = (await openTab(page, 'Standings')).getByRole('table')
  // Found by name and not by place, since the result may move the team up or down the table.
  const row = table.getByRole('row').filter({ hasText: homeTeam?.shortName ?? '' })
  const played = row.getByRole('cell').nth(1)
  // Read before the whistle: 15 matches played must become 16.
  const before = Number(await played.innerText())
  await passTime(55 * 60)
  await expect(played).toHaveText(`${before + 1}`)
})

test("a player's matches follow the final whistle", async ({
  page,
  server: { sample },
  passTime,
}) => {
  const match = (await liveMatches(sample)).find(isLate) as Event
  const { home } = await ask<Lineups>(sample, `/event/${match.id}/lineups`)
  await page.goto(`/player/${home?.players[0]?.player?.id}`)
  const matches = await openTab(page, 'Matches')
  // Waits for the list to be filled; in an empty one the running match would be missing anyway.
  await expect(matches.getByRole('link').first()).toBeVisible()
  await expect(rowOf(matches, match)).toBeHidden()
  await passTime(55 * 60)
  await expect(rowOf(matches, match)).toBeVisible()
})

test('the number of live matches beside a country follows them', async ({
  page,
  server: { sample },
  passTime,
}) => {
  type Counts = { liveCategories: Record<string, number> }
  const counts = async () =>
    (await ask<Counts>(sample, '/sport/football/live-categories')).liveCategories
  const countries = (await liveMatches(sample)).map(({ tournament }) => tournament?.category)
  const before = await counts()
  await page.goto('/live')
  // What is out of sight has been built, and asks no more.
  await expect(page.getByText('High Contrast')).toBeAttached()
  await passTime(40 * 60)
  const after = await counts()
  // Needs a country whose number has changed and isn't zero. One that goes from 3 to 2 will do;
  // one still at 3, or down to 0, is passed over, as the page would prove nothing or have no live
  // number to show.
  const country = countries.find((each) => {
    const id = each?.id ?? 0
    return after[id] && after[id] !== before[id]
  })
  const row = page.getByRole('button', { name: new RegExp(`^${country?.name} \\d`) })
  await expect(row.first()).toContainText(`${after[country?.id ?? 0]} / `)
})

test.describe('shortly before midnight', () => {
  test.use({ clock: '2026-12-31T23:50:00Z' })

  test('a day that begins while one looks at it counts its live matches', async ({
    page,
    passTime,
  }) => {
    await page.goto('/live')
    // Nothing is being built any more.
    await expect(page.getByText('High Contrast')).toBeAttached()
    // Opened at 23:50, while it is still tomorrow. Half an hour later it is 00:20 of that day.
    const day = await openTab(page, 'Fri, 01 Jan')
    // At first a number alone; the stroke looked for afterwards comes with live matches.
    await expect(day.getByRole('button', { name: /^England \d/ }).first()).toBeVisible()
    await passTime(30 * 60)
    await expect(day.getByRole('button', { name: /\d \/ \d/ }).first()).toBeVisible()
  })
})

test('what was unfolded behind a match is there after the final whistle', async ({
  page,
  server: { sample },
  passTime,
}) => {
  const [match] = (await liveMatches(sample)) as [Event]
  const country = match.tournament?.category?.name ?? ''
  await page.goto('/live')
  await page
    .getByRole('button', { name: new RegExp(`^${country} \\d`) })
    .first()
    .click()
  await rowOf(page, match).click()
  await expect(headerOf(page)).toContainText('LIVE')
  // The reader stays on the page of the match meanwhile, so the list has to be right on return,
  // though it was out of sight at the whistle.
  await passTime(100 * 60)
  await expect(headerOf(page)).toContainText('Finished')
  await page.getByRole('button', { name: 'Back' }).click()
  // The country isn't tapped again: the row shows just if it has stayed unfolded.
  await expect(rowOf(page, match)).toContainText('FIN')
})
