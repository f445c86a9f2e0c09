import type { SampleService } from '../sample-service/index'
import { ask } from '../tests/matches'
import { inPhoneBrowser } from './browser'
import { emptyWhileFlung } from './emptyWhileFlung'
import type { Figure } from './figure'

const millisecondsOfDay = 24 * 3_600_000

/** The longest list of matches that there is: every country of the busiest day, unfolded. */
export const benchDayList = () =>
  inPhoneBrowser(async (page, { sample }): Promise<Figure[]> => {
    const { day, matches } = await busiestDay(sample)
    await page.goto('/live')
    await page.getByLabel('Calendar').fill(day)
    const list = page.locator('[role=tabpanel]:not([inert])')
    const countries = list
      .locator('section:has(> h2)')
      .last()
      .locator('button[aria-expanded=false]:not([disabled])')
    await countries.first().waitFor()
    await countries.evaluateAll((all) => {
      for (const each of all) (each as HTMLElement).click()
    })
    await page.waitForTimeout(2000)

    return [await emptyWhileFlung(page, `${matches} matches of a day`)]
  })

async function busiestDay(sample: SampleService) {
  const days = Array.from({ length: 9 }, (_, index) =>
    new Date(sample.now() + (index - 4) * millisecondsOfDay).toISOString().slice(0, 10),
  )
  const counted = await Promise.all(
    days.map(async (day) => {
      const { categories } = await ask<{ categories: { totalEvents: number }[] }>(
        sample,
        `/sport/football/${day}/-18000/categories`,
      )
      return { day, matches: categories.reduce((sum, each) => sum + each.totalEvents, 0) }
    }),
  )
  return counted.reduce((most, each) => (each.matches > most.matches ? each : most))
}
