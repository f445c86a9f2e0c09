import { inPhoneBrowser } from './browser'
import { emptyWhileFlung } from './emptyWhileFlung'
import type { Figure } from './figure'

/** All matches of a league's season, after somebody has read to both its ends. */
export const benchSeasonList = () =>
  inPhoneBrowser(async (page): Promise<Figure[]> => {
    await page.goto('/competition/17')
    await page.getByRole('tab', { name: 'Matches' }).click()
    const list = page
      .locator('[role=tabpanel]:not([inert]) [data-scroller]')
      .filter({ visible: true })
    const rows = list.locator('[data-match]')
    await rows.first().waitFor()
    while ((await rows.count()) < 380) {
      await list.evaluate((element) => element.scrollTo(0, element.scrollHeight))
      await list.evaluate((element) => element.scrollTo(0, 0))
      await page.waitForTimeout(100)
    }
    await page.waitForTimeout(2000)
    return [await emptyWhileFlung(page, '380 matches of a season')]
  })
