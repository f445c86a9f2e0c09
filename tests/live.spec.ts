import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import { liveMatches, nextGoal, openLiveMatches, rowOf, scoreOf } from './matches'

test.use({ speed: 0 })

test('all live matches are listed, and a goal shows by itself within 12 seconds', async ({
  page,
  server,
}) => {
  const matches = await liveMatches(server.sample)
  expect(matches.length).toBeGreaterThan(10)
  await openLiveMatches(page)
  for (const match of matches) await expect(rowOf(page, match)).toContainText(scoreOf(match))
  const inFirstHalf = matches.find(({ status }) => status?.description === '1st half') as Event
  await expect(rowOf(page, inFirstHalf)).toContainText(/^\d+'/)

  const { before, after } = await nextGoal(server.sample, matches)
  await expect(rowOf(page, before)).toContainText(scoreOf(before))
  await page.clock.runFor(12_000)
  await expect(rowOf(page, after)).toContainText(scoreOf(after))
})

test.describe('with the service down', () => {
  test.use({ allowedErrors: /events\/live/ })

  test('the list says so and comes at a tap; a later failure takes nothing away', async ({
    page,
    server,
    passTime,
  }) => {
    const path = '/sport/football/events/live'
    server.sample.setFault(path, 'error')
    await openLiveMatches(page)
    await expect(page.getByRole('alert')).toContainText('Error Ocurred')

    server.sample.setFault(path, null)
    await page.getByRole('button', { name: 'Try again' }).click()
    const [match] = (await liveMatches(server.sample)) as [Event]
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
