/*
 * Shows the saved favourites as removable tiles in three sections, below a strip of top
 * tournaments. The list comes from the favourites store, is turned round once and then filtered by
 * kind for each section. Removing a tile goes back to that store, and the subscription brings the
 * shorter list here. Once the list is loaded, a short timer also seeds the default favourites.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { text } from '#/l10n/text'
import { subjectName } from '#/l10n/translated'
import { seedDefaultFavourites } from '#/storage/defaultFavourites'
import { removeFavourite, useFavourites } from '#/storage/favourites'
import type { SavedEntry, SavedKind } from '#/storage/savedList'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
import { Scroller } from '#/ui/page/Scroller'
import { Removable } from '#/ui/Removable'
import { Tile } from '#/ui/Strip'
import { savedKinds } from '#/ui/savedKinds'
import { TopTournamentsStrip } from '#/ui/TopTournamentsStrip'
import styles from './Favourites.module.css'
import { PlayerTile } from './PlayerTile'

/** What the user follows, by kind; the last one followed comes first. */
export function Favourites() {
  const favourites = useFavourites()
  // Has to stand before the early return, since hooks must run in the same order on every render;
  // the flag tells it whether the list is there yet.
  useDefaults(!!favourites)
  if (!favourites) return null
  // A reversed copy, so the store's own array keeps its order.
  const newestFirst = favourites.toReversed()
  // Filtering comes before keying, so a player and a team with equal ids end up in separate lists
  // and their keys don't clash.
  const tilesOf = (kind: SavedKind) =>
    newestFirst
      .filter(({ type }) => type === kind)
      .map((entry) => (
        <Guard key={entry.entity.id}>
          <FavouriteTile entry={entry} />
        </Guard>
      ))
  return (
    <Scroller>
      <TopTournamentsStrip />
      <Section
        title={text('players')}
        none={text('Not Players')}
        tiles={tilesOf('player')}
        className={styles.players}
      />
      <Section title={text('teams')} none={text('Not Teams')} tiles={tilesOf('team')} />
      <Section
        title={text('tournaments')}
        none={text('Not Tournaments')}
        tiles={tilesOf('uniqueTournament')}
      />
    </Scroller>
  )
}

/** Once in a run: what the user removes doesn't come back while he looks. */
function useDefaults(isLoaded: boolean) {
  // A ref and not state, because nothing on screen depends on it and a change needs no render.
  const isDone = useRef(false)
  useEffect(() => {
    if (!isLoaded || isDone.current) return
    // The flag is set only when the timer fires. Who leaves within 300 ms cancels the seeding, and
    // the next visit starts it afresh.
    const timer = setTimeout(() => {
      isDone.current = true
      seedDefaultFavourites()
    }, 300)
    return () => clearTimeout(timer)
  }, [isLoaded])
}

interface SectionProps {
  title: string
  /** What it says when it is empty. */
  none: string
  tiles: ReactNode[]
  className?: string | undefined
}

const Section = ({ title, none, tiles, className }: SectionProps) => (
  <Card className={className}>
    <h2 className={styles.title}>{title}</h2>
    {tiles.length ? (
      <div className={styles.grid}>{tiles}</div>
    ) : (
      <p className={styles.none}>{none}</p>
    )}
  </Card>
)

/**
 * The kind picks the page and the picture from one table. Players get their own tile, as they show
 * more than a picture and a name; the other kinds share the plain one.
 */
function FavouriteTile({ entry }: { entry: SavedEntry }) {
  const { type, entity } = entry
  const { page, Picture } = savedKinds[type]
  return (
    <Removable
      name={subjectName(page, entity.name)}
      onRemove={() => removeFavourite(entry)}
      className={styles.tile}
    >
      {type === 'player' ? (
        <PlayerTile {...entity} />
      ) : (
        <Tile
          page={page}
          id={entity.id}
          name={entity.name}
          picture={<Picture id={entity.id} size={46} />}
          width={77}
        />
      )}
    </Removable>
  )
}
