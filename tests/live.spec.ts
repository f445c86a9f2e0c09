import type { Page } from '@playwright/test'
import type { SampleService } from '../sample-service/index'
import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'

const path = '/sport/football/events/live'

async function liveEvents(sample: SampleService): Promise<Event[]> {
  const { body } = await sample.answer(`/api/v1${path}`)
  return JSON.parse(String(body)).events
}

const score = ({ homeScore, awayScore }: Event) => `${homeScore?.display} - ${awayScore?.display}`

const rowOf = (page: Page, { homeTeam, awayTeam }: Event) =>
  page
    .getByRole('button')
    .filter({ hasText: homeTeam?.name ?? '' })
    .filter({ hasText: awayTeam?.name ?? '' })

/** Moves the service on, minute by minute, to the next goal of one of these matches. */
async function nextGoal(sample: SampleService, matches: Event[]) {
  for (let minute = 0; minute < 60; minute++) {
    sample.setClock(sample.now() + 60_000)
    for (const after of await liveEvents(sample)) {
      const before = matches.find(({ id }) => id === after.id)
      if (before && score(before) !== score(after)) return { before, after }
    }
  }
  throw new Error('No goal in an hour')
}

test.describe('the live matches', () => {
  test.use({ speed: 0 })

  test('are all listed, and a goal shows by itself within 12 seconds', async ({ page, server }) => {
    const matches = await liveEvents(server.sample)
    expect(matches.length).toBeGreaterThan(10)
    await page.goto('/live')
    for (const match of matches) await expect(rowOf(page, match)).toContainText(score(match))
    const inFirstHalf = matches.find(({ status }) => status?.description === '1st half') as Event
    await expect(rowOf(page, inFirstHalf)).toContainText(/^\d+'/)

    const { before, after } = await nextGoal(server.sample, matches)
    await expect(rowOf(page, before)).toContainText(score(before))
    await page.clock.runFor(12_000)
    await expect(rowOf(page, after)).toContainText(score(after))
  })
})

test.describe('with the service down', () => {
  test.use({ speed: 0, allowedErrors: /events\/live/ })

  test('the list says so and comes at a tap; a later failure takes nothing away', async ({
    page,
    server,
    passTime,
  }) => {
    server.sample.setFault(path, 'error')
    await page.goto('/live')
    await expect(page.getByRole('alert')).toContainText('Error Ocurred')

    server.sample.setFault(path, null)
    await page.getByRole('button', { name: 'Try again' }).click()
    const [match] = (await liveEvents(server.sample)) as [Event]
    await expect(rowOf(page, match)).toBeVisible()
    await expect(page.getByRole('alert')).toBeHidden()

    server.sample.setFault(path, 'nonsense')
    const refresh = page.waitForResponse(`**/api/v1${path}`)
    await passTime(12)
    await (await refresh).finished()
    await expect(rowOf(page, match)).toBeVisible()
    await expect(page.getByRole('alert')).toBeHidden()
  })
})
