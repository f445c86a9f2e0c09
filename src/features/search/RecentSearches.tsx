import { localizeCategoryName, subjectName } from '#/l10n/translated'
import { removeRecentSearch, useRecentSearches } from '#/storage/recentSearches'
import type { SavedEntry } from '#/storage/savedList'
import { Guard } from '#/ui/Guard'
import { PageLink } from '#/ui/PageLink'
import { Removable } from '#/ui/Removable'
import { savedKinds } from '#/ui/savedKinds'
import styles from './RecentSearches.module.css'

/** The results that the user opened before, the last one first. */
export function RecentSearches() {
  const entries = useRecentSearches()
  if (!entries?.length) return null
  return (
    <div className={styles.strip}>
      {entries.toReversed().map((entry) => (
        <Guard key={`${entry.type} ${entry.entity.id}`}>
          <Chip entry={entry} />
        </Guard>
      ))}
    </div>
  )
}

function Chip({ entry }: { entry: SavedEntry }) {
  const { id, name, country, team } = entry.entity
  const { page, Picture } = savedKinds[entry.type]
  const shownName = subjectName(page, name)
  return (
    <Removable name={shownName} onRemove={() => removeRecentSearch(entry)} className={styles.chip}>
      <PageLink page={page} id={id} name={name} className={styles.way}>
        <Picture id={id} size={40} />
        <span className={styles.name}>{shownName}</span>
        <span className={styles.from}>
          {[country && localizeCategoryName(country), team].filter(Boolean).join(' - ')}
        </span>
      </PageLink>
    </Removable>
  )
}
