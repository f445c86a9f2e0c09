import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import { ask, headerOf, liveMatches, nextGoal, openLiveMatches, rowOf, scoreOf } from './matches'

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

test.describe('a final that penalties decide', () => {
  test.use({ clock: '2026-12-24T02:46:00Z' })

  test('is told to the last kick, in the list and on its page', async ({
    page,
    server: { sample },
    passTime,
  }) => {
    const matches = await liveMatches(sample)
    const final = matches.find(({ roundInfo }) => roundInfo?.name === 'Final') as Event
    await openLiveMatches(page)
    const shorthanded = matches.find((match) => !match.homeRedCards && match.awayRedCards) as Event
    await expect(rowOf(page, shorthanded)).toHaveAccessibleName(
      new RegExp(`${shorthanded.awayTeam?.name} ${shorthanded.awayRedCards} Red cards`),
    )
    const row = rowOf(page, final)
    await expect(row).toContainText("98'")
    for (const [minutes, word] of [
      [9.5, 'Extra time halftime'],
      [8, "112'"],
      [10, 'Awaiting penalties'],
      [6, 'PEN'],
    ] as const) {
      await passTime(minutes * 60)
      await expect(row).toContainText(word)
    }
    const kicksOf = async () => {
      const { event } = await ask<{ event: Event }>(sample, `/event/${final.id}`)
      return [event.homeScore?.penalties, event.awayScore?.penalties]
    }
    const [home, away] = await kicksOf()
    expect(home).toBeGreaterThan(0)
    await expect(row).toContainText(`1[${home}] - [${away}]1`)

    await row.click()
    const header = headerOf(page)
    await expect(header.getByRole('timer')).toHaveText('PEN')
    await expect(header).toContainText(`1[${home}] - [${away}]1`)
    await passTime(10 * 60)
    await expect(header).toContainText('Finished')
    const score = (await kicksOf()).join(' - ')
    await expect(page.getByText(`PEN ${score}`)).toBeVisible()
  })
})

test.describe('with the service down', () => {
  test.use({ allowedErrors: /events\/live|event-count/ })

  test('the number on the Live tab comes as soon as it can be had, and follows the matches', async ({
    page,
    server: { sample },
    passTime,
  }) => {
    const path = '/sport/0/event-count'
    sample.setFault(path, 'error')
    sample.setFault('/sport/-18000/event-count', 'error')
    await page.goto('/')
    const tab = page.getByRole('navigation').getByRole('button', { name: 'Live' })
    await expect(tab).toContainText('-')
    sample.setFault(path, null)
    const counts = new Set<number>()
    for (const minutes of [1, 60]) {
      await passTime(minutes * 60)
      const { length } = await liveMatches(sample)
      await expect(tab).toContainText(String(length))
      counts.add(length)
    }
    expect(counts.size).toBe(2)
  })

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
