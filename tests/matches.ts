import type { Locator, Page } from '@playwright/test'
import type { SampleService } from '../sample-service/index'
import type { Event } from '../src/data/records/event'
import { expect } from './fixtures'

/** What the sample service answers right now. */
export async function ask<T>(sample: SampleService, path: string): Promise<T> {
  const { body } = await sample.answer(`/api/v1${path}`)
  return JSON.parse(String(body))
}

export const liveMatches = async (sample: SampleService): Promise<Event[]> =>
  (await ask<{ events: Event[] }>(sample, '/sport/football/events/live')).events

export const scoreOf = ({ homeScore, awayScore }: Event) =>
  `${homeScore?.display} - ${awayScore?.display}`

/** Opens the list of all matches that are live now. */
export async function openLiveMatches(page: Page) {
  await page.goto('/live')
  await page.getByRole('switch', { name: 'LIVE' }).click()
}

/** The score as the header of a match spaces it. */
export const scorePattern = (match: Event) => new RegExp(scoreOf(match).replace(' - ', '\\s+-\\s+'))

/** The header of the page in sight. */
export const headerOf = (page: Page) => page.locator('header').filter({ visible: true })

/**
 * Opens a tab of the page in sight; hands over its panel. While one page slides over another, both
 * may have a tab of that name.
 */
export async function openTab(page: Page, name: string): Promise<Locator> {
  const tab = page.getByRole('tab', { name, exact: true }).filter({ visible: true })
  await expect(tab).toHaveCount(1)
  await tab.click()
  const panel = page.getByRole('tabpanel', { name, exact: true })
  await expect(panel).toBeInViewport({ ratio: 0.9 })
  return panel
}

/** The row of a match, in whatever list it stands: the home team comes first. */
export function rowOf(page: Page | Locator, { homeTeam, awayTeam }: Event) {
  const [home, away] = [homeTeam, awayTeam].map((team) => team?.name?.replace(/\W/g, '.'))
  return page.locator('a, button').filter({ hasText: new RegExp(`${home}.*${away}`) })
}

/** A finger on the page: it goes down, moves and lets go. */
export async function fingerOn(page: Page) {
  const browser = await page.context().newCDPSession(page)
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] })
}

/** Moves the service on, minute by minute, to the next goal of one of these matches. */
export async function nextGoal(sample: SampleService, matches: Event[]) {
  for (let minute = 0; minute < 60; minute++) {
    sample.setClock(sample.now() + 60_000)
    for (const after of await liveMatches(sample)) {
      const before = matches.find(({ id }) => id === after.id)
      if (before && scoreOf(before) !== scoreOf(after)) return { before, after }
    }
  }
  throw new Error('No goal in an hour')
}
