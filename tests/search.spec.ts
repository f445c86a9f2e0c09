import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

test.use({ speed: 0 })

const field = (page: Page) => page.getByRole('searchbox')
const opens = (page: Page, name: string) => page.getByRole('link', { name, exact: true })
const unfolds = (page: Page, country: string) =>
  page.getByRole('button', { name: country, exact: true })
const title = (page: Page, name: string) => page.getByRole('heading', { name })
const removes = (page: Page, name: string) =>
  page.getByRole('button', { name: `Remove ${name}`, exact: true })
const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name })

test('what was found and opened is there again under the recent searches', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Search' }).click()
  await expect(field(page)).toBeFocused()

  // One letter finds too much: the suggestions stay.
  await field(page).pressSequentially('M')
  await expect(opens(page, 'Premier League England')).toBeVisible()
  await field(page).pressSequentially('anchester')
  await expect(opens(page, 'Premier League England')).toBeHidden()
  await opens(page, 'Manchester City England').click()
  await expect(page).toHaveURL(/\/team\/17$/)
  await page.goBack()
  await expect(field(page)).toHaveValue('Manchester')
  await expect(field(page)).not.toBeFocused()
  await expect(opens(page, 'Manchester City England')).toBeVisible()

  await field(page).fill('Vollan')
  await opens(page, 'Sindre Vollan Norway').click()
  await expect(page).toHaveURL(/\/player\/839956$/)
  await page.reload()
  await page.goBack()
  const recent = page.getByRole('link', { name: /^(Sindre Vollan|Manchester City)/ })
  await expect(recent.first()).toHaveText('Sindre VollanNorway - Manchester City')
  await removes(page, 'Sindre Vollan').click()
  await expect(removes(page, 'Sindre Vollan')).toBeHidden()
  await expect(page).toHaveURL(/\/search$/)
  await opens(page, 'Manchester City England').first().click()
  await expect(page).toHaveURL(/\/team\/17$/)
})

test('the service is asked when the field rests, and a late answer shows nowhere', async ({
  page,
}) => {
  const asked: (string | null)[] = []
  let release = () => {}
  const released = new Promise<void>((resolve) => {
    release = resolve
  })
  await page.route('**/search/all?*', async (route) => {
    const query = new URL(route.request().url()).searchParams.get('q')
    asked.push(query)
    if (query === 'Real & Co') await released
    await route.continue().catch(() => {})
  })
  await page.goto('/search')
  await field(page).pressSequentially('Real & Co', { delay: 20 })
  await expect.poll(() => asked).toEqual(['Real & Co'])
  await field(page).fill('Barcelona')
  await expect(opens(page, 'Barcelona Spain')).toBeVisible()
  release()
  await field(page).fill('xyzzy')
  await expect(page.getByText('No results found')).toBeVisible()
  expect(asked).toEqual(['Real & Co', 'Barcelona', 'xyzzy'])

  await page.getByRole('button', { name: 'Clear all' }).click()
  await expect(field(page)).toBeFocused()
  await expect(opens(page, 'Premier League England')).toBeVisible()
})

test('odd results cost only their own rows', async ({ page }) => {
  await page.route('**/image', (route) =>
    route.fulfill({
      contentType: 'image/svg+xml',
      body: '<svg xmlns="http://www.w3.org/2000/svg"/>',
    }),
  )
  const sport = { id: 1, name: 'Football' }
  const tennis = { id: 5, name: 'Tennis' }
  const results = [
    { type: 'team', entity: { id: 1, sport } },
    { type: 'team', entity: { id: 2, name: 'Racket Club', sport: tennis } },
    { type: 'team', entity: { id: 3, name: 'No Sport' } },
    { type: 'player', entity: { id: 4, name: 'No Team' } },
    { type: 'player', entity: { id: 5, name: 'No Country', team: { id: 17, sport } } },
    { type: 'uniqueTournament', entity: { id: 'six', name: 'No Number' } },
    { type: 'manager', entity: { id: 7, name: 'The Boss' } },
    { type: 'venue', entity: { id: 8, name: 'A Stadium' } },
  ]
  await page.route('**/search/all?*', (route) => route.fulfill({ json: { results } }))
  await page.goto('/search')
  await field(page).fill('odd')
  await expect(opens(page, 'The Boss (coach)')).toBeVisible()
  const rows = page.getByRole('tabpanel', { name: 'Trend' }).getByRole('link')
  await expect(rows.filter({ hasText: /./ })).toHaveText(['--', 'No Country-', 'The Boss (coach)'])
})

test('what is followed from a result and from Explore stands under Following', async ({
  page,
  context,
}) => {
  const star = (name: string) =>
    page.getByRole('button', { name: `Following ${name}`, exact: true })
  await page.goto('/search')
  await field(page).fill('Verdigrove')
  await star('Verdigrove').click()
  await expect(star('Verdigrove')).toHaveAttribute('aria-pressed', 'true')
  await expect(page).toHaveURL(/\/search$/)
  await tab(page, 'Explore').click()
  await unfolds(page, 'Spain').first().click()
  await star('Primera División').click()

  const other = await context.newPage()
  await other.goto('/following')
  await expect(removes(other, 'Verdigrove')).toBeVisible()
  await expect(removes(other, 'Primera División')).toBeVisible()
  // Only what nothing is followed of gets its defaults.
  await expect(removes(other, 'Sindre Vollan')).toBeVisible()
  await expect(removes(other, 'Barcelona')).toBeHidden()

  await removes(other, 'Primera División').click()
  await expect(other.getByText('Not Tournaments')).toBeVisible()
  await expect(other).toHaveURL(/\/following$/)
  await expect(star('Primera División')).toHaveAttribute('aria-pressed', 'false')
  await other.reload()
  await expect(removes(other, 'Premier League')).toBeVisible()
  await expect(removes(other, 'Primera División')).toBeHidden()
  await other.getByRole('link', { name: 'Verdigrove', exact: true }).click()
  await expect(title(other, 'Verdigrove')).toBeVisible()
})

test.describe('with the service down', () => {
  test.use({ allowedErrors: /status of 500/ })

  test('each part says so by itself and comes back at a tap', async ({ page, server }) => {
    const again = page.getByRole('button', { name: 'Try again', exact: true })
    const paths = [
      '/search/suggestions/default',
      '/search/all',
      '/sport/football/categories',
      '/config/follow-suggestions/teams/pt/sport/football/0',
      '/config/follow-suggestions/players/pt/sport/football/0',
      '/config/follow-suggestions/players/pt/sport/football/1',
    ]
    const setFaults = (fault: 'error' | null) => {
      for (const path of paths) server.sample.setFault(path, fault)
    }
    setFaults('error')
    await page.goto('/search')
    await expect(again).toBeVisible()
    await field(page).fill('Barcelona')
    await expect(opens(page, 'Verdigrove Mexico')).toBeHidden()
    await expect(again).toBeVisible()
    setFaults(null)
    await again.click()
    await expect(opens(page, 'Barcelona Spain')).toBeVisible()

    setFaults('error')
    await tab(page, 'Explore').click()
    await expect(unfolds(page, 'England')).toBeVisible()
    await expect(unfolds(page, 'Croatia')).toBeHidden()
    setFaults(null)
    await again.click()
    await expect(unfolds(page, 'Croatia')).toBeVisible()

    setFaults('error')
    await tab(page, 'Following').click()
    await page.getByRole('tab', { name: 'Teams' }).click()
    // One page of two is better than none.
    await expect(page.getByRole('tabpanel', { name: 'Teams' }).getByRole('link')).not.toHaveCount(0)
    await expect(again).toBeHidden()
    await page.getByRole('tab', { name: 'Players' }).click()
    setFaults(null)
    await again.click()
    await page.getByRole('link', { name: 'S. Vollan' }).click()
    await expect(page).toHaveURL(/\/player\/839956$/)
  })
})
