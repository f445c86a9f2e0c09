import { create } from 'zustand'
import { type Box, type BoxName, openBox, type Values } from './box'

export type SavedKind = 'team' | 'player' | 'uniqueTournament'

/** Ids are unique within a kind only. */
export interface SavedItem {
  type: SavedKind
  entity: { id: number }
}

/** What the lists of saved items show without asking the service. */
export interface SavedEntry extends SavedItem {
  entity: {
    id: number
    name: string
    /** The name of a team's, player's or competition's country. */
    country?: string | null
    /** The name of a player's team. */
    team?: string | null
    teamID?: number | null
    /** The code of a player's country, "com" without one. */
    alpha2?: string
    /** The number on a player's shirt. */
    number?: string | number | null
    /** A player's market value. */
    value?: number | null
  }
}

const kinds: unknown[] = ['team', 'player', 'uniqueTournament'] satisfies SavedKind[]

const isSame = (a: SavedItem, b: SavedItem) => a.type === b.type && a.entity.id === b.entity.id

const without = (entries: readonly SavedEntry[], items: SavedItem[]) =>
  entries.filter((entry) => !items.some((item) => isSame(item, entry)))

/**
 * A list that the user keeps, in the order in which its entries were added.
 * A stored record holds the number of its type and its fields by their number.
 */
export function savedList(boxName: BoxName, typeId: number) {
  const useEntries = create<readonly SavedEntry[] | null>(() => null)
  let box: Box | undefined

  function read(record: unknown): SavedEntry | null {
    const { typeId: storedTypeId, 0: entry } = Object(record)
    const { id, name, country } = Object(entry?.entity)
    const isReadable =
      storedTypeId === typeId &&
      kinds.includes(entry?.type) &&
      Number.isInteger(id) &&
      typeof name === 'string'
    if (!isReadable) return null
    return typeof country === 'string'
      ? entry
      : { ...entry, entity: { ...entry.entity, country: null } }
  }

  /** Changes what shows, and in the same way what is stored: where the box is late, that is more. */
  async function change(
    removed: SavedItem[],
    added: (known: readonly SavedEntry[]) => SavedEntry[],
  ): Promise<boolean> {
    if (!box) return false
    const shown = useEntries.getState() ?? []
    useEntries.setState([...without(shown, removed), ...added(shown)], true)
    return box.change((stored) => {
      const entries = [...stored.values()].map(read).filter((entry) => entry !== null)
      return {
        put: added(entries).map((entry) => ({ value: { typeId, 0: entry } })),
        remove: keysOf(removed, stored),
      }
    })
  }

  function show(stored: Values) {
    const entries: SavedEntry[] = []
    for (const [key, record] of stored) {
      const entry = read(record)
      if (entry) entries.push(entry)
      else console.error(`Box "${boxName}": record ${key} is unreadable`)
    }
    useEntries.setState(entries, true)
  }

  const keysOf = (items: SavedItem[], stored: Values) =>
    [...stored.keys()].filter((key) => {
      const entry = read(stored.get(key))
      return entry && items.some((item) => isSame(item, entry))
    })

  return {
    /** The entries, or null until the list is open. */
    useEntries,

    open(): Promise<void> {
      box = openBox(boxName, show)
      return box.opened
    },

    /** Adds entries behind the others; one that is there already moves and takes its new fields. */
    add: (...entries: SavedEntry[]): Promise<boolean> => change(entries, () => entries),

    /** Adds those entries of whose kind there are none. */
    async addMissingKinds(...entries: SavedEntry[]): Promise<void> {
      const missing = (known: readonly SavedEntry[]) =>
        entries.filter(({ type }) => !known.some((entry) => entry.type === type))
      if (missing(useEntries.getState() ?? []).length) await change([], missing)
    },

    remove: (item: SavedItem): Promise<boolean> => change([item], () => []),
  }
}
