import { inPhoneBrowser } from './browser'
import { emptyWhileFlung } from './emptyWhileFlung'
import type { Figure } from './figure'

/** The longest list of the app: the competitions of every country, unfolded. */
export const benchExplore = () =>
  inPhoneBrowser(async (page): Promise<Figure[]> => {
    await page.goto('/explore')
    await page.getByRole('button', { name: 'Croatia' }).waitFor()
    await page.locator('button[aria-expanded=false]').evaluateAll((all) => {
      for (const each of all) (each as HTMLElement).click()
    })
    await page.waitForFunction(() => !document.querySelector('[aria-expanded] + div [role=status]'))
    const stars = await page.locator('button[aria-pressed]').count()
    return [await emptyWhileFlung(page, `${stars} competitions`)]
  })
