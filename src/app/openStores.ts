import { openFavourites } from '../storage/favourites'
import { openRecentSearches } from '../storage/recentSearches'
import { openUserData } from '../storage/userData'
import { openSettings } from './settings'

const longestWait = 1000

/**
 * Opens what the user keeps on the device, so that the first screen draws with it. A device that
 * is slow to answer doesn't keep the screen back: the stores then fill in when it does.
 */
export async function openStores(): Promise<void> {
  openUserData()
  await Promise.race([
    Promise.all([openSettings(), openRecentSearches(), openFavourites()]),
    new Promise((resolve) => setTimeout(resolve, longestWait)),
  ])
}
