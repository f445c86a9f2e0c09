import { savedList } from './savedList'

export const {
  useEntries: useRecentSearches,
  open: openRecentSearches,
  add: addRecentSearch,
  remove: removeRecentSearch,
} = savedList('pokemon', 3)
