import { openFavourites } from '#/storage/favourites'
import { openRecentSearches } from '#/storage/recentSearches'
import { openUserData } from '#/storage/userData'
import { openSettings } from './settings'

/** Opens what the user keeps on the device, so that the first screen draws with it. */
export function openStores(): Promise<unknown> {
  openUserData()
  return Promise.all([openSettings(), openRecentSearches(), openFavourites()])
}
