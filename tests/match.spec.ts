import type { Page } from '@playwright/test'
import type { SampleService } from '../sample-service/index'
import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import {
  ask,
  headerOf,
  liveMatches,
  nextGoal,
  openLiveMatches,
  rowOf,
  scoreOf,
  scorePattern,
} from './matches'

test.use({ speed: 0 })

const minute = 60_000

/** A match that begins within the next hour. */
async function comingMatch(sample: SampleService): Promise<Event> {
  const now = sample.now() / 1000
  const { events } = await ask<{ events: Event[] }>(
    sample,
    `/category/1/scheduled-events/${new Date(sample.now()).toISOString().slice(0, 10)}`,
  )
  const coming = events.find(
    ({ status, startTimestamp }) =>
      status?.type === 'notstarted' && (startTimestamp ?? 0) < now + 3600,
  )
  if (!coming) throw new Error('No match begins soon')
  return coming
}

const tabsOf = (page: Page) => page.getByRole('tablist').first().getByRole('tab').allTextContents()

test.describe('a match', () => {
  test.use({ clock: '2026-12-26T14:20:00Z' })

  test('is followed on one page from before its kick-off until after its end', async ({
    page,
    server: { sample },
  }) => {
    const match = await comingMatch(sample)
    const start = (match.startTimestamp ?? 0) * 1000
    /** Sets both clocks to a minute after the kick-off and lets the page notice. */
    const goTo = async (time: number) => {
      sample.setClock(start + time * minute)
      await page.clock.setSystemTime(start + time * minute)
      await page.clock.runFor(16_000)
    }

    await page.goto(`/match/${match.id}`)
    const kickOff = new Date(start).toISOString().slice(11, 16)
    await expect(page.locator('header:visible')).toContainText(`${kickOff}(Today)`)
    expect(await tabsOf(page)).toEqual(['Details', 'Lineups', 'Standings', 'Head to head'])
    await expect(page.getByRole('heading', { name: 'Pre-Match Standings' })).toBeVisible()
    await page.getByRole('tab', { name: 'Lineups' }).click()

    await goTo(10)
    await expect(page.getByRole('timer')).toHaveText(/^10:\d\d$/)
    await expect(page.getByRole('tab', { name: 'Lineups' })).toHaveAttribute(
      'aria-selected',
      'true',
    )
    expect(await tabsOf(page)).toEqual(['Details', 'Lineups', 'Standings', 'Statistics'])

    await goTo(150)
    await expect(page.locator('header:visible')).toContainText('Finished')
    await expect(page.getByRole('timer')).toBeHidden()
    const { event } = await ask<{ event: Event }>(sample, `/event/${match.id}`)
    await expect(headerOf(page).getByRole('status')).toContainText(scorePattern(event))

    // Nothing more will happen, so nothing is asked any more.
    const asked: string[] = []
    page.on('request', (request) => asked.push(request.url()))
    await page.clock.runFor(60_000)
    expect(asked.filter((url) => url.includes('/api/v1/event'))).toEqual([])
  })
})

test('a tap shows at once what the row knew; other tabs wait for nobody', async ({
  page,
  server: { sample },
}) => {
  const [match] = (await liveMatches(sample)) as [Event]
  await openLiveMatches(page)
  await expect(rowOf(page, match)).toBeVisible()
  // The service is silent from now on: what shows does not come from it.
  for (const path of [`event/${match.id}`, `event/${match.id}/incidents`]) {
    await page.route(`**/api/v1/${path}`, () => {})
  }
  await rowOf(page, match).click()
  await expect(headerOf(page).getByRole('status')).toContainText(scorePattern(match))
  await page.getByRole('tab', { name: 'Statistics' }).click()
  await expect(page.getByRole('heading', { name: 'Top Stats' })).toBeVisible()
  await page.getByRole('tab', { name: 'Details' }).click()
  await expect(page.getByRole('heading', { name: 'Info' })).toBeVisible()
})

test('the header shrinks as one reads on, and stays so from tab to tab', async ({
  page,
  server: { sample },
}) => {
  const [match] = (await liveMatches(sample)) as [Event]
  await page.goto(`/match/${match.id}`)
  await expect(page.getByRole('heading', { name: 'Info' })).toBeVisible()
  const tabs = page.getByRole('tablist').first()
  const head = async () => [
    (await page.getByRole('button', { name: 'Back', exact: true }).boundingBox())?.y,
    (await headerOf(page).getByRole('status').boundingBox())?.y,
    (await tabs.boundingBox())?.y,
  ]
  const [back = 0, score = 0, below = 0] = await head()

  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 400)
  await expect.poll(async () => (await head())[2]).toBeLessThan(below - 70)
  const shrunk = await head()
  expect(shrunk[0]).toBeCloseTo(back, 0)
  expect(shrunk[1]).toBeGreaterThan(0)
  expect(shrunk[1]).toBeLessThan(score)

  for (const name of ['Lineups', 'Statistics', 'Standings', 'Details']) {
    await tabs.getByRole('tab', { name }).click()
    expect(await head()).toEqual(shrunk)
    const panel = page.getByRole('tabpanel', { name, exact: true })
    await expect(panel).toBeInViewport({ ratio: 0.9 })
    expect(await head()).toEqual(shrunk)
  }
})

test.describe('with requests failing', () => {
  test.use({ allowedErrors: /\/event\// })

  test('a side request takes its card along; the event itself the page, until a retry', async ({
    page,
    server: { sample },
  }) => {
    const [match] = (await liveMatches(sample)) as [Event]
    const path = `/event/${match.id}`
    sample.setFault(`${path}/h2h`, 'nonsense')
    sample.setFault(`${path}/best-players`, 'error')
    await page.goto(`/match/${match.id}`)
    await expect(page.getByRole('heading', { name: 'Info' })).toBeVisible()
    await expect(page.getByRole('heading', { name: 'Best Players' })).toBeHidden()
    await expect(page.getByRole('alert')).toBeHidden()

    sample.setFault(path, 'error')
    await page.clock.runFor(15_000)
    await expect(page.getByRole('heading', { name: 'Info' })).toBeVisible()

    await page.reload()
    await expect(page.getByRole('alert')).toContainText('Error Ocurred')
    sample.setFault(path, null)
    await page.getByRole('button', { name: 'Try again' }).click()
    await expect(page.getByRole('heading', { name: 'Info' })).toBeVisible()
  })
})

test.describe('with the service falling silent', () => {
  test.use({ allowedErrors: /\/event/ })

  test('a match that is opened again has the last score seen, and its clock stops', async ({
    page,
    server: { sample },
  }) => {
    const matches = await liveMatches(sample)
    await openLiveMatches(page)
    const { before, after } = await nextGoal(sample, matches)
    const row = rowOf(page, before).last()
    await expect(row).toContainText(scoreOf(before))
    await row.click()
    const header = headerOf(page)
    await expect(header.getByRole('status')).toContainText(scorePattern(after))

    sample.setFault('/sport/football/events/live', 'error')
    sample.setFault(`/event/${after.id}`, 'error')
    await page.getByRole('button', { name: 'Back' }).click()
    await expect(row).toContainText(scoreOf(after))
    await row.click()
    await expect(header.getByRole('status')).toContainText(scorePattern(after))

    await page.clock.runFor(90_000)
    const stopped = await page.getByRole('timer').textContent()
    await page.clock.runFor(30_000)
    await expect(page.getByRole('timer')).toHaveText(stopped ?? '')
  })
})

test('an interrupted match keeps its score and its statistics, and goes on', async ({
  page,
  server: { sample },
}) => {
  const [match] = (await liveMatches(sample)) as [Event]
  const status = { type: 'interrupted', description: 'Interrupted' }
  const address = `**/api/v1/event/${match.id}`
  await page.route(address, async (route) => {
    const { event } = await ask<{ event: Event }>(sample, `/event/${match.id}`)
    await route.fulfill({ json: { event: { ...event, status } } })
  })
  await page.goto(`/match/${match.id}`)
  const header = headerOf(page)
  await expect(header).toContainText('Interrupted')
  await expect(header.getByRole('status')).toContainText(scorePattern(match))
  expect(await tabsOf(page)).toContain('Statistics')

  await page.unroute(address)
  await page.clock.runFor(15_000)
  await expect(header).toContainText('LIVE')
})
