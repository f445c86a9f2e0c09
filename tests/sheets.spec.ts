import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'
import { openTab } from './matches'

test.use({ speed: 0 })

const dialog = (page: Page) => page.getByRole('dialog')
/** While it rises, a sheet takes no tap beside it. */
const hasRisen = (page: Page) =>
  expect.poll(() => dialog(page).evaluate((element) => element.getAnimations().length)).toBe(0)
/** How many steps lie behind the present one. */
const stepsBack = (page: Page) => page.evaluate(() => navigation.currentEntry?.index)

test('a page that was opened from a sheet leads back to it, as it was left', async ({ page }) => {
  await page.goto('/competition/17')
  const list = (await openTab(page, 'Top players')).getByRole('button').first()
  await list.press('Enter')
  const sheet = dialog(page)
  const rows = sheet.locator('ol')
  const place = () => rows.evaluate((element) => element.getBoundingClientRect().top)
  await expect(rows).toBeInViewport()
  const player = sheet.getByRole('listitem').getByRole('link').nth(14)
  await player.scrollIntoViewIfNeeded()
  await hasRisen(page)
  const left = await place()

  await player.press('Enter')
  await expect(page).toHaveURL(/\/player\//)
  await expect(sheet).toBeHidden()
  await page.getByRole('tab', { name: 'News' }).click()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(page).toHaveURL('/competition/17')
  await expect(player).toBeFocused()
  await expect.poll(place).toBe(left)

  await page.goBack()
  await expect(sheet).toBeHidden()
  await expect(list).toBeFocused()
  await expect(page).toHaveURL('/competition/17')
  await page.goBack()
  await expect(page).toHaveURL('/')
})

test('however a sheet closes, one step back then leaves its page', async ({ page }) => {
  const sheet = dialog(page)
  const seasons = page.getByTitle('Season', { exact: true })
  await page.goto('/competition/17')
  const steps = await stepsBack(page)
  const ways: Record<string, () => Promise<unknown>> = {
    'the way back': () => page.goBack(),
    'the escape key': () => page.keyboard.press('Escape'),
    'a tap beside it': () => hasRisen(page).then(() => page.touchscreen.tap(200, 20)),
    'its head': () => sheet.getByRole('button', { name: 'Season' }).click(),
    'a choice': () => sheet.getByRole('button', { name: '24/25' }).click(),
    'a reload': () => page.reload(),
  }
  for (const [way, close] of Object.entries(ways)) {
    await seasons.click()
    await expect(sheet).toBeVisible()
    expect(await stepsBack(page)).toBe((steps ?? 0) + 1)
    await close()
    await expect(sheet, way).toBeHidden()
    await expect.poll(() => stepsBack(page), way).toBe(steps)
  }
  await expect(seasons).toHaveText('24/25')
  await page.goBack()
  await expect(page).toHaveURL('/')
})

test('taps that follow each other at once leave the way back whole', async ({ page }) => {
  await page.goto('/competition/17')
  const steps = (await stepsBack(page)) ?? 0
  const seasons = page.getByTitle('Season', { exact: true })
  await seasons.dblclick()
  await expect(dialog(page)).toBeVisible()
  await page.goBack()
  await expect(dialog(page)).toBeHidden()
  await seasons.evaluate(async (picker: HTMLElement) => {
    const rendered = () => new Promise((resolve) => setTimeout(resolve))
    const tap = async (selector: string) => {
      document.querySelector<HTMLElement>(selector)?.click()
      await rendered()
    }
    for (let time = 0; time < 5; time += 1) {
      picker.click()
      picker.click()
      await rendered()
      await tap('dialog button:last-of-type')
    }
  })
  await expect(dialog(page)).toBeHidden()
  await expect.poll(() => stepsBack(page)).toBe(steps)
  await page.goBack()
  await expect(page).toHaveURL('/')
})
