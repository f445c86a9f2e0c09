import { useId } from 'react'
import { closeOverlay, openOverlay, useNavigation } from './navigation'
import { isOverlayOpen, topOverlay } from './wayBack'

/** Something that lies over a page, such as a sheet. It is a step of its own on the way back. */
export interface Overlay {
  isOpen: boolean
  /** Not so while a page that was opened from it is in front of it. */
  isOnTop: boolean
  open: () => void
  close: () => void
}

/** What can be opened from several places has a name. */
export function useOverlay(name?: string): Overlay {
  const ownName = useId()
  const id = name ?? ownName
  return {
    isOpen: useNavigation((place) => isOverlayOpen(place, id)),
    isOnTop: useNavigation((place) => topOverlay(place) === id),
    open: () => openOverlay(id),
    close: () => closeOverlay(id),
  }
}
