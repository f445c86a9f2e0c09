import { dayOf } from '#/data/day'
import { dayCategories } from '#/data/dayCategories'
import { queryClient } from '#/data/queryClient'
import { whenIdle } from '#/platform/whenIdle'
import { pagesOnDemand } from './openedPages'
import { tabsOnDemand } from './tabTable'

/** Fetches the code of all screens, one by one, while nobody waits for it: a tap finds it there. */
export async function preloadScreens(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 2000))
  for (const screen of Object.values({ ...tabsOnDemand, ...pagesOnDemand })) {
    await new Promise<void>((resolve) => whenIdle(resolve))
    await screen.preload()
  }
  await queryClient.prefetchQuery(dayCategories(dayOf(Date.now())))
}
