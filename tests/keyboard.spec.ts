import { expect, test } from './fixtures'
import { liveMatches, openLiveMatches, openTab } from './matches'

test.use({ speed: 0 })

test('a tile that the keyboard reaches comes into sight whole, and its page stays where it is', async ({
  page,
}) => {
  await page.goto('/')
  const strip = page.getByRole('heading', { name: 'All Players' }).locator('..').getByRole('link')
  await strip.first().focus()
  for (let index = 1; index < 8; index++) {
    await page.keyboard.press('Tab')
    await expect(strip.nth(index)).toBeFocused()
    await expect(strip.nth(index)).toBeInViewport({ ratio: 0.99 })
  }
  await expect(page.getByRole('tabpanel', { name: 'Info' })).toBeInViewport({ ratio: 0.9 })
})

test('keys scroll a page that has just opened', async ({ page }) => {
  await page.goto('/team/17')
  const top = page.getByRole('heading', { name: 'Last Games' })
  await expect(top).toBeInViewport()
  await expect(page.getByRole('heading', { name: 'All Players' })).toBeAttached()
  await expect(page.locator('#splash')).toHaveCount(0)
  await page.keyboard.press('PageDown')
  await expect(top).not.toBeInViewport()
  await page.getByRole('tab', { name: 'Info' }).press('PageUp')
  await expect(top).toBeInViewport()
})

test('a postponed match can be pressed, and opens once it is played after all', async ({
  page,
  server: { sample },
}) => {
  const [match] = await liveMatches(sample)
  const event = { ...match, status: { type: 'postponed', description: 'Postponed' } }
  await page.route('**/events/live', (route) => route.fulfill({ json: { events: [event] } }))
  const address = `**/api/v1/event/${match?.id}`
  await page.route(address, (route) => route.fulfill({ json: { event } }))
  await openLiveMatches(page)
  const row = page.getByRole('button', { name: `Postponed ${match?.homeTeam?.name}` })
  const answer = page.waitForResponse(address)
  await row.press('Enter')
  await (await answer).finished()
  await expect(row).toBeFocused()
  await expect(page).toHaveURL('/live')
  await page.unroute(address)
  await row.press('Enter')
  await expect(page).toHaveURL(`/match/${match?.id}`)
})

test('Escape closes a sheet, and then leads out of the list below it', async ({ page }) => {
  await page.goto('/competition/17')
  const panel = await openTab(page, 'Top players')
  const list = panel.getByRole('button').first()
  await list.press('Enter')
  const sheet = page.getByRole('dialog')
  await expect(sheet.getByRole('link').first()).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await expect(list).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: 'Top players' })).toBeFocused()
})

test.describe('where the pressed thing goes', () => {
  test.use({ allowedErrors: /status of 500/ })

  test('its neighbour has the focus', async ({ page }) => {
    await page.goto('/following')
    const card = page
      .locator('section')
      .filter({ has: page.getByRole('heading', { name: 'Teams' }) })
    const tiles = card.getByRole('link')
    const remove = card.getByRole('button', { name: /^Remove/ })
    await expect(tiles.nth(1)).toBeVisible()
    const [, second = ''] = await tiles.allInnerTexts()
    await remove.first().press('Enter')
    await expect(tiles.first()).toHaveText(second)
    await expect(tiles.first()).toBeFocused()
    const last = (await tiles.count()) - 1
    await remove.last().press('Enter')
    await expect(remove).toHaveCount(last)
    await expect(remove.last()).toBeFocused()

    const faulty = '**/api/v1/unique-tournament/17/seasons'
    await page.route(faulty, (route) => route.fulfill({ status: 500 }))
    await page.goto('/competition/17')
    const panel = await openTab(page, 'Standings')
    const again = panel.getByRole('button', { name: 'Try again' })
    await expect(again).toBeVisible()
    await page.unroute(faulty)
    await page.keyboard.press('Tab')
    await expect(again).toBeFocused()
    await page.keyboard.press('Enter')
    await expect(panel.getByRole('table')).toBeVisible()
    await expect(page.getByRole('tab', { name: 'Standings' })).toBeFocused()
  })
})
