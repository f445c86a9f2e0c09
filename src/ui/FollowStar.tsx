import { IconStar, IconStarFilled } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import { subjectName } from '#/l10n/translated'
import { keepData } from '#/platform/keepData'
import { addFavourite, removeFavourite, useIsFollowed } from '#/storage/favourites'
import type { SavedEntry, SavedItem } from '#/storage/savedList'
import styles from './FollowStar.module.css'
import { showNotice } from './notice'
import { savedKinds } from './savedKinds'

interface FollowStarProps {
  item: SavedItem
  /** What is kept of it; missing while that is unknown: then it can't be followed yet. */
  entry: SavedEntry | null
  className?: string | undefined
}

/** Follows a team, a player or a competition, and shows whether the user does. */
export function FollowStar({ item, entry, className = '' }: FollowStarProps) {
  const isFollowed = useIsFollowed(item.type, item.entity.id)
  if (isFollowed === undefined) return null
  const Icon = isFollowed ? IconStarFilled : IconStar
  const name = entry ? subjectName(savedKinds[entry.type].page, entry.entity.name) : ''
  const toggle = async () => {
    let isKept = true
    if (isFollowed) {
      isKept = await removeFavourite(item)
    } else if (entry) {
      keepData()
      isKept = await addFavourite(entry)
    }
    if (!isKept) showNotice(text('The change could not be saved'))
  }
  return (
    <button
      type="button"
      className={`${styles.star} ${className}`}
      aria-pressed={isFollowed}
      aria-label={`${text('following')} ${name}`}
      onClick={toggle}
    >
      <Icon size={24} stroke={1.75} aria-hidden />
    </button>
  )
}
