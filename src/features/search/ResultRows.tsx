import type { ReactNode } from 'react'
import type { SearchResult } from '#/data/search'
import { text } from '#/l10n/text'
import { addRecentSearch } from '#/storage/recentSearches'
import type { SavedEntry, SavedKind } from '#/storage/savedList'
import { CategoryLine } from '#/ui/CategoryLine'
import { CountryLine } from '#/ui/CountryLine'
import { EntityRow } from '#/ui/EntityRow'
import { FollowStar } from '#/ui/FollowStar'
import { Guard } from '#/ui/Guard'
import { ManagerPhoto } from '#/ui/Picture'
import { savedKinds } from '#/ui/savedKinds'
import styles from './ResultRows.module.css'

export const ResultRows = ({ results }: { results: readonly SearchResult[] }) =>
  results.map((result, index) => (
    <Guard key={`${result.type} ${result.entity.id ?? index}`}>
      <ResultRow {...result} />
    </Guard>
  ))

function ResultRow({ type, entity }: SearchResult) {
  const { id } = entity
  const name = entity.name ?? '-'
  switch (type) {
    case 'team': {
      const { country } = entity
      return (
        <KeptRow type={type} id={id} name={name} opened={{ country: country?.name }}>
          <CountryLine country={country} />
        </KeptRow>
      )
    }
    case 'player': {
      const { country, team, shortName, jerseyNumber } = entity
      const followed = {
        name: shortName ?? name,
        number: jerseyNumber,
        teamID: team?.id,
        alpha2: country?.alpha2 ?? 'com',
        value: null,
      }
      return (
        <KeptRow
          type={type}
          id={id}
          name={name}
          opened={{ team: team?.name, country: country?.name }}
          followed={followed}
        >
          <CountryLine country={country} />
        </KeptRow>
      )
    }
    case 'uniqueTournament': {
      const { category } = entity
      return (
        <KeptRow type={type} id={id} name={name} opened={{ country: category?.name }}>
          <CategoryLine category={category} className={styles.category} />
        </KeptRow>
      )
    }
    case 'manager':
      return (
        <EntityRow
          page="manager"
          id={id}
          name={name}
          label={`${name} ${text('(coach)')}`}
          picture={<ManagerPhoto id={id} size={pictureSize} />}
          className={styles.row}
        />
      )
  }
}

const pictureSize = 38

type Fields = Partial<SavedEntry['entity']>

interface KeptRowProps {
  type: SavedKind
  id: number | null
  name: string
  /** What is kept beside id and name: of a result that was opened, and of one that is followed. */
  opened: Fields
  followed?: Fields
  children: ReactNode
}

/** A result that can be followed, and that is remembered when it was opened. */
function KeptRow({ type, id, name, opened, followed, children }: KeptRowProps) {
  const { page, Picture } = savedKinds[type]
  const entryWith = (fields?: Fields) =>
    id === null ? null : { type, entity: { id, name, ...fields } }
  const entry = entryWith(followed)
  return (
    <EntityRow
      page={page}
      id={id}
      name={name}
      picture={<Picture id={id} size={pictureSize} />}
      star={entry && <FollowStar item={entry} entry={entry} />}
      onOpen={() => {
        const remembered = entryWith(opened)
        if (remembered) addRecentSearch(remembered)
      }}
      className={styles.row}
    >
      {children}
    </EntityRow>
  )
}
