import { type SavedKind, savedList } from './savedList'

export const {
  useEntries: useFavourites,
  open: openFavourites,
  add: addFavourite,
  addMissingKinds: addMissingFavourites,
  remove: removeFavourite,
} = savedList('favorite', 4)

/** Whether the user follows an item; undefined until the favourites are loaded. */
export const useIsFollowed = (type: SavedKind, id: number): boolean | undefined =>
  useFavourites((entries) =>
    entries?.some((entry) => entry.type === type && entry.entity.id === id),
  )
