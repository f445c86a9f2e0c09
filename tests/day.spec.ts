/*
 * Follows the page of a day through its countries, tabs, time zones, midnight and failing
 * requests. The sample service is asked for the same day or category, and its answer says which
 * rows and numbers the page must have. Dates are worked out from kick-off times, since an answer
 * for one date can hold matches of another. Where time matters, the page clock or passTime moves
 * it on, and the page has to follow without being loaded again.
 */
import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import { ask, headerOf, liveMatches, nextGoal, rowOf, scoreOf } from './matches'

test.use({ speed: 0 })

test('a day, its countries, a goal, live only, another day, and back', async ({ page, server }) => {
  const { sample } = server
  const live = await liveMatches(sample)
  const counts = await ask<{ liveCategories: Record<string, number> }>(
    sample,
    '/sport/football/live-categories',
  )
  await page.goto('/live')
  const today = page.getByRole('tabpanel', { name: 'Today' })

  // A country unfolds, and a goal in it shows by itself.
  const category = { id: 1468, name: 'World' }
  // The blank after the name keeps out countries whose names merely begin alike. A country can
  // have more than one button on the page, hence the first.
  const country = today.getByRole('button', { name: new RegExp(`^${category.name} `) }).first()
  expect(counts.liveCategories[category.id]).toBeGreaterThan(0)
  // Live matches come before the stroke and the day's total after it, as in "3 / 12".
  await expect(country).toContainText(`${counts.liveCategories[category.id]} /`)
  await country.click()
  const matches = live.filter(({ tournament }) => tournament?.category?.id === category.id)
  for (const match of matches) {
    await expect(rowOf(today, match).last()).toContainText(scoreOf(match))
  }
  // Taken from the matches of the unfolded country, so that the goal falls in a row that is in
  // sight.
  const { after } = await nextGoal(sample, matches)
  await page.clock.runFor(12_000)
  await expect(rowOf(today, after).last()).toContainText(scoreOf(after))

  // Only what is live, while the switch says so.
  const liveOnly = page.getByRole('switch', { name: 'LIVE' })
  await expect(liveOnly).not.toBeChecked()
  await liveOnly.click()
  await expect(liveOnly).toBeChecked()
  // Asked again, because time has gone by since the first answer and other matches may be running.
  const [first] = (await liveMatches(sample)) as [Event]
  await expect(rowOf(today, first).last()).toBeVisible()
  await expect(country).toBeHidden()

  // Another day from the calendar; its tabs stand around it.
  await page.getByLabel('Calendar').fill('2026-12-25')
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Fri, 25 Dec')
  await expect(page.getByRole('tab')).toHaveCount(9)
  await expect(liveOnly).not.toBeChecked()
  const christmas = page.getByRole('tabpanel', { name: 'Fri, 25 Dec' })
  await christmas
    .getByRole('button', { name: /^England / })
    .first()
    .click()
  const { events } = await ask<{ events: Event[] }>(
    sample,
    '/category/1/scheduled-events/2026-12-25',
  )
  // Timestamps are in seconds, Date wants milliseconds. The date is that of UTC.
  const dayOf = ({ startTimestamp }: Event) =>
    new Date((startTimestamp ?? 0) * 1000).toISOString().slice(0, 10)
  for (const match of events) {
    // The answer for a date can include neighbours: a kick-off at 23:30 UTC on 25 December needs
    // one row, one at 00:30 on the 26th must have none.
    await expect(rowOf(christmas, match)).toHaveCount(dayOf(match) === '2026-12-25' ? 1 : 0)
  }

  // Back to today, which has kept its unfolded country.
  await liveOnly.click()
  // The first tap leads from Christmas to what is live today, the second shows the whole day
  // again.
  await liveOnly.click()
  await expect(rowOf(today, after).last()).toBeVisible()
})

// The offsets are fixed hours from UTC, which suits both places as neither changes its clocks in
// winter.
for (const [timezoneId, offset] of [
  ['Asia/Tokyo', 9],
  ['America/Lima', -5],
] as const) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId })

    test('a day has all matches of its date there, as many as it says', async ({
      page,
      server: { sample },
    }) => {
      // Shifts the time by the offset and then reads it as UTC, which gives the local date. 20:00
      // UTC on 30 December is 05:00 on the 31st in Tokyo, but 15:00 on the 30th in Lima.
      const dayOf = ({ startTimestamp }: Event) =>
        new Date((startTimestamp ?? 0) * 1000 + offset * 3_600_000).toISOString().slice(0, 10)
      const today = new Date(sample.now() + offset * 3_600_000).toISOString().slice(0, 10)
      await page.goto('/live')
      const panel = page.getByRole('tabpanel', { name: 'Today' })
      for (const [id, name] of [
        [1465, 'Europe'],
        [1468, 'World'],
        [31, 'Italy'],
      ] as const) {
        const path = `/category/${id}/scheduled-events/${today}`
        const { events } = await ask<{ events: Event[] }>(sample, path)
        const matches = events.filter((match) => dayOf(match) === today)
        const country = panel.getByRole('button', { name: new RegExp(`^${name} `) }).first()
        // A country without a match on the local date must have no button at all.
        if (!matches.length) {
          await expect(country).toBeHidden()
          continue
        }
        // Without live matches in front, the name still ends in the total, so the end is what gets
        // compared.
        await expect(country).toHaveAccessibleName(new RegExp(` ${matches.length}$`))
        await country.click()
        for (const match of matches) await expect(rowOf(panel, match)).toBeVisible()
        await country.click()
      }
    })
  })
}

test('kick-offs follow the phone into another time zone', async ({
  browser,
  server: { address, sample },
}) => {
  // A browser that is told its time zone at the start can't leave it.
  const phone = await browser.newPage({ timezoneId: undefined })
  // The time zone is changed through the DevTools protocol, which needs Chromium.
  const session = await phone.context().newCDPSession(phone)
  const fly = (timezoneId: string) => session.send('Emulation.setTimezoneOverride', { timezoneId })
  const { events } = await ask<{ events: Event[] }>(
    sample,
    '/category/1468/scheduled-events/2026-12-31',
  )
  // A match that hasn't begun, because its header tells the kick-off.
  const match = events.find(({ status }) => status?.type === 'notstarted') as Event
  const start = new Date((match.startTimestamp ?? 0) * 1000)
  const timeIn = (timeZone: string) =>
    start.toLocaleTimeString('en-GB', { timeZone, hour: '2-digit', minute: '2-digit' })

  await fly('Europe/London')
  await phone.goto(`${address}/match/${match.id}`)
  await expect(headerOf(phone)).toContainText(timeIn('Europe/London'))
  await fly('America/Lima')
  // No reload in between: the open page has to notice the change itself. A kick-off at 19:00 in
  // London reads 14:00 in Lima.
  await expect(headerOf(phone)).toContainText(timeIn('America/Lima'))
})

test('a tap on a day brings the panel of that day, however quickly others follow', async ({
  page,
}) => {
  await page.goto('/live')
  await page.getByRole('tab', { name: 'Fri, 01 Jan' }).click()
  const tomorrow = page.getByRole('tabpanel', { name: 'Fri, 01 Jan' })
  await expect(tomorrow.getByRole('heading', { name: 'TREND COMPETITIONS' })).toBeInViewport()

  // dispatchEvent doesn't wait for a tab to be in sight or at rest, so the taps overtake the
  // movement that they start. The last one, index 2, has to win.
  for (const index of [6, 5, 4, 2]) await page.getByRole('tab').nth(index).dispatchEvent('click')
  const last = page.getByRole('tabpanel', { name: 'Tue, 29 Dec' })
  await expect(last.getByRole('heading', { name: 'TREND COMPETITIONS' })).toBeInViewport()
  // In view isn't enough, as a panel may still be sliding; at rest its left edge is at 0.
  await expect.poll(async () => (await last.boundingBox())?.x).toBe(0)
})

test.describe('late in the evening', () => {
  test.use({ clock: '2026-12-31T23:40:00Z' })

  test('midnight leaves the reader the list; who comes back to the app finds the new day', async ({
    page,
    server,
    passTime,
  }) => {
    const [match] = (await liveMatches(server.sample)) as [Event]
    await page.goto('/live')
    const country = page.getByRole('button', { name: match.tournament?.category?.name ?? '' })
    await country.last().click()
    await expect(rowOf(page, match).last()).toBeVisible()

    // From 23:40 to 00:10: the date changes, but the selected day stays, now named by its date.
    await passTime(30 * 60)
    await expect(page.getByRole('tab', { selected: true })).toHaveText('Thu, 31 Dec')
    await expect(rowOf(page, match).last()).toBeVisible()

    // Stands for coming back to the app. Event is the browser's own class here, since the import
    // of that name is a type and doesn't exist at run time.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(page.getByRole('tab', { selected: true })).toHaveText(/Today/)
    await expect(page.getByRole('tab', { name: 'Thu, 31 Dec' })).toBeVisible()
  })
})

test.describe('with the service down', () => {
  test.use({ allowedErrors: /categories/ })

  test('a day says so and comes at a tap; live counts are no condition', async ({
    page,
    server,
  }) => {
    const path = '/sport/football/2026-12-31/0/categories'
    server.sample.setFault(path, 'nonsense')
    server.sample.setFault('/sport/football/live-categories', 'error')
    await page.goto('/live')
    await expect(page.getByRole('alert')).toContainText('Error Ocurred')
    // The live counts go on failing, so the button has the total alone: "World" and one number,
    // with no stroke.
    server.sample.setFault(path, null)
    await page.getByRole('button', { name: 'Try again' }).click()
    await expect(page.getByRole('button', { name: /^World \d+$/ }).first()).toBeVisible()
  })
})
