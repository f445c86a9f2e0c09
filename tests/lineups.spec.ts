import type { Page } from '@playwright/test'
import type { SampleService } from '../sample-service/index'
import type { Incident } from '../src/data/incidents'
import type { Lineups } from '../src/data/lineups'
import { expect, test } from './fixtures'
import { ask, liveMatches } from './matches'

test.use({ speed: 0 })

/** Live matches whose teams have named their players. */
async function matchesWithLineups(sample: SampleService) {
  const matches = []
  for (const match of await liveMatches(sample)) {
    const { home } = await ask<Partial<Lineups>>(sample, `/event/${match.id}/lineups`)
    if (home) matches.push(match)
  }
  return matches
}

async function openLineups(page: Page, id: number) {
  await page.goto(`/match/${id}`)
  await page.getByRole('tab', { name: 'Lineups' }).click()
}

/** Where the names of all players and coaches are in their panel, which may still be sliding. */
const placesOfNames = (page: Page) =>
  page.getByRole('tabpanel', { name: 'Lineups' }).evaluate((panel) => {
    const { x } = panel.getBoundingClientRect()
    return [...panel.querySelectorAll('bdi')].map((name) => {
      const { left, right, top, bottom } = (name.parentElement ?? name).getBoundingClientRect()
      return { name: name.textContent, left: left - x, right: right - x, top, bottom }
    })
  })

test('no name lies over another, on any phone and in large text', async ({ page, server }) => {
  const matches = await matchesWithLineups(server.sample)
  expect(matches.length).toBeGreaterThan(3)
  for (const { id } of matches.slice(0, 3)) {
    await openLineups(page, id)
    await expect(page.getByText('Players Substitute')).toBeAttached()
    for (const textSize of ['100%', '200%']) {
      await page.evaluate((size) => {
        document.documentElement.style.fontSize = size
      }, textSize)
      for (const width of [320, 360, 390, 640]) {
        await page.setViewportSize({ width, height: 844 })
        const names = await placesOfNames(page)
        expect(names.length).toBeGreaterThan(22)
        const overlaps = names.flatMap((a, index) =>
          names
            .slice(index + 1)
            .filter(
              (b) =>
                Math.min(a.right, b.right) - Math.max(a.left, b.left) > 0.5 &&
                Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top) > 0.5,
            )
            .map((b) => `${a.name} and ${b.name} at ${width} px, text ${textSize}`),
        )
        expect(overlaps).toEqual([])
      }
    }
  }
})

test('goals and substitutions come to the line-ups, and nothing moves', async ({
  page,
  server: { sample },
}) => {
  const start = sample.now()
  const later = start + 75 * 60_000

  /** Somebody of the first eleven who will have scored, and somebody who will have gone off. */
  async function eventsAhead() {
    for (const { id, status } of await matchesWithLineups(sample)) {
      if (status?.description !== '1st half') continue
      sample.setClock(later)
      const { home, away } = await ask<Lineups>(sample, `/event/${id}/lineups`)
      const { incidents } = await ask<{ incidents: Incident[] }>(sample, `/event/${id}/incidents`)
      sample.setClock(start)
      const scorer = [home, away]
        .flatMap((team) => team?.players ?? [])
        .find(({ substitute, statistics }) => !substitute && statistics?.goals)
      const off = incidents.find(({ playerOut }) => playerOut)?.playerOut
      if (scorer && off)
        return { id, scorer: scorer.player?.shortName ?? '-', off: off.shortName ?? '-' }
    }
    throw new Error('Nothing will happen')
  }

  const { id, scorer, off } = await eventsAhead()
  await openLineups(page, id)
  const panel = page.getByRole('tabpanel', { name: 'Lineups' })
  const starter = (name: string) => panel.getByRole('link', { name }).first()
  await expect(starter(scorer)).toBeVisible()
  const names = (await placesOfNames(page)).slice(0, 22)

  sample.setClock(later)
  await page.clock.runFor(15_000)
  await expect(starter(scorer).getByRole('img', { name: 'Goals' })).toBeVisible()
  await expect(starter(off)).toContainText('↓')
  expect((await placesOfNames(page)).slice(0, 22)).toEqual(names)
})

test.describe('with a request failing', () => {
  test.use({ allowedErrors: /lineups|incidents/ })

  test('the coaches stand alone until the players are known', async ({ page, server }) => {
    const [match] = await matchesWithLineups(server.sample)
    const path = `/event/${match?.id}`
    server.sample.setFault(`${path}/lineups`, 'error')
    server.sample.setFault(`${path}/incidents`, 'error')
    await openLineups(page, match?.id ?? 0)
    const panel = page.getByRole('tabpanel', { name: 'Lineups' })
    const nobody = panel.getByText('Page not data found')
    await expect(nobody).toBeVisible()
    await expect(panel.getByText('Coach')).toHaveCount(2)

    server.sample.setFault(`${path}/lineups`, null)
    await page.clock.runFor(15_000)
    await expect(page.getByText('Players Substitute')).toBeAttached()
    await expect(nobody).toBeHidden()
  })
})
