import 'fake-indexeddb/auto'
import { IDBFactory, IDBObjectStore } from 'fake-indexeddb'
import { openDB } from 'idb'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { SavedEntry, SavedKind } from './savedList'

/** A tab of its own: it shares nothing with another but what the device keeps. */
async function openTab() {
  vi.resetModules()
  const favourites = await import('./favourites')
  const { seedDefaultFavourites } = await import('./defaultFavourites')
  await favourites.openFavourites()
  return { ...favourites, seedDefaultFavourites, names: () => names(favourites.useFavourites) }
}

const names = (list: { getState(): readonly SavedEntry[] | null }) =>
  list.getState()?.map(({ entity }) => entity.name)

const entry = (type: SavedKind, id: number, name: string): SavedEntry => ({
  type,
  entity: { id, name },
})

const stored = () => openDB('verdigrove')

const channels: BroadcastChannel[] = []

beforeEach(() => {
  globalThis.indexedDB = new IDBFactory()
  vi.stubGlobal(
    'BroadcastChannel',
    class extends BroadcastChannel {
      constructor(name: string) {
        super(name)
        channels.push(this)
      }
    },
  )
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => {
  for (const channel of channels.splice(0)) channel.close()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test('an entry added again moves to the end and takes its new fields', async () => {
  const tab = await openTab()
  await tab.addFavourite(entry('team', 17, 'Old name'))
  await tab.addFavourite(entry('player', 17, 'Player'))
  // Two quick taps: neither may leave a second entry behind.
  await Promise.all([
    tab.addFavourite(entry('team', 17, 'New name')),
    tab.addFavourite(entry('team', 17, 'New name')),
  ])
  expect(tab.names()).toEqual(['Player', 'New name'])
  expect((await openTab()).names()).toEqual(['Player', 'New name'])
  expect(await (await stored()).getAll('favorite')).toEqual([
    { typeId: 4, 0: { type: 'player', entity: { id: 17, name: 'Player' } } },
    { typeId: 4, 0: { type: 'team', entity: { id: 17, name: 'New name' } } },
  ])
})

test('a change shows at once, and quick ones never flash back', async () => {
  const tab = await openTab()
  const seen: (string[] | undefined)[] = []
  tab.useFavourites.subscribe(() => seen.push(tab.names()))
  const added = tab.addFavourite(entry('team', 1, 'Team'))
  expect(tab.names()).toEqual(['Team'])
  const removed = tab.removeFavourite(entry('team', 1, 'Team'))
  expect(tab.names()).toEqual([])
  await Promise.all([added, removed])
  expect(seen).toEqual([['Team'], [], []])
})

test('removing compares kind and id', async () => {
  const tab = await openTab()
  await tab.addFavourite(entry('team', 17, 'Team'), entry('player', 17, 'Player'))
  await tab.removeFavourite({ type: 'player', entity: { id: 17 } })
  await tab.removeFavourite({ type: 'player', entity: { id: 99 } })
  expect(tab.names()).toEqual(['Team'])
})

test('open tabs see each other’s changes', async () => {
  const [one, other] = [await openTab(), await openTab()]
  await one.addFavourite(entry('team', 1, 'Team'))
  await vi.waitFor(() => expect(other.names()).toEqual(['Team']))
  await other.removeFavourite(entry('team', 1, 'Team'))
  await vi.waitFor(() => expect(one.names()).toEqual([]))
})

test('an unreadable record is skipped and stays stored', async () => {
  await openTab()
  const database = await stored()
  const odd = { type: 'team', entity: { id: 1, name: 'Team', country: { name: 'Spain' } } }
  const later = { typeId: 4, 0: odd, 1: 'a field of a later version' }
  for (const record of [{ typeId: 4 }, 'text', null, { typeId: 3, 0: later[0] }, later]) {
    await database.add('favorite', record)
  }
  const tab = await openTab()
  expect(tab.names()).toEqual(['Team'])
  expect(tab.useFavourites.getState()?.[0]?.entity.country).toBeNull()
  expect(console.error).toHaveBeenCalledTimes(4)
  await tab.removeFavourite(entry('team', 1, 'Team'))
  expect(await database.count('favorite')).toBe(4)
})

test('what a newer version of the app has left behind still shows', async () => {
  await (await openTab()).addFavourite(entry('team', 1, 'Team'))
  const later = await openDB('verdigrove', 9, {
    upgrade: (database) => database.deleteObjectStore('pokemon'),
  })
  later.close()
  const tab = await openTab()
  expect(await tab.addFavourite(entry('team', 2, 'Other'))).toBe(true)
  expect((await openTab()).names()).toEqual(['Team', 'Other'])
  expect(console.error).not.toHaveBeenCalled()
})

test('a failed write changes nothing, and says so', async () => {
  const tab = await openTab()
  await tab.addFavourite(entry('team', 1, 'Team'))
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new Error('No room')
  })
  expect(await tab.addFavourite(entry('team', 1, 'New name'))).toBe(false)
  expect(tab.names()).toEqual(['Team'])
  expect(console.error).toHaveBeenCalledOnce()
})

test.each([
  [
    'can’t be opened',
    () => {
      throw new Error('Not allowed')
    },
  ],
  ['never answers', () => new IDBOpenDBRequest()],
])('a box that %s serves from memory and leaves alone what is stored', async (_, openDatabase) => {
  await (await openTab()).addFavourite(entry('team', 1, 'Stored'))
  const mocks = [
    vi.spyOn(indexedDB, 'open').mockImplementation(openDatabase),
    vi.spyOn(globalThis, 'setTimeout').mockImplementation(setImmediate as never),
  ]
  const tab = await openTab()
  expect(tab.names()).toEqual([])
  await tab.addFavourite(entry('team', 2, 'Team'), entry('team', 3, 'Other'))
  await tab.addFavourite(entry('team', 2, 'New name'))
  expect(tab.names()).toEqual(['Other', 'New name'])
  for (const mock of mocks) mock.mockRestore()
  expect((await openTab()).names()).toEqual(['Stored'])
})

test('a box that opens late takes over, with what was changed meanwhile', async () => {
  const before = await openTab()
  await before.addFavourite(entry('team', 1, 'Stored'), entry('team', 2, 'Left'))
  const held = (await stored()).transaction('favorite', 'readwrite')
  let isHeld = true
  const release = (async () => {
    while (isHeld) await held.store.count()
  })()
  const silence = vi.spyOn(globalThis, 'setTimeout').mockImplementation(setImmediate as never)
  const late = await openTab()
  await late.seedDefaultFavourites()
  expect(late.names()).toContain('Real Madrid')
  expect(await late.addFavourite(entry('team', 2, 'Left'), entry('player', 3, 'Player'))).toBe(
    false,
  )
  expect(await late.removeFavourite(entry('team', 2, 'Left'))).toBe(false)
  silence.mockRestore()

  isHeld = false
  await release
  const kept = ['Stored', 'Sindre Vollan', 'Mathis Revel', 'Bruno Ibarra', 'Duarte Salgueiro']
  const competitions = ['Premier League', 'EURO', 'Copa América', 'World Championship']
  const all = [...kept, ...competitions, 'Player']
  await vi.waitFor(() => expect(late.names()).toEqual(all))
  expect(await late.addFavourite(entry('team', 4, 'New'))).toBe(true)
  await vi.waitFor(() => expect(before.names()).toEqual([...all, 'New']))
  await before.removeFavourite(entry('team', 4, 'New'))
  await vi.waitFor(() => expect(late.names()).toEqual(all))
})

test('only kinds that the user follows nothing of get their defaults', async () => {
  const tab = await openTab()
  await tab.addFavourite(entry('team', 1, 'Team'))
  await tab.seedDefaultFavourites()
  await tab.seedDefaultFavourites()
  expect(tab.useFavourites.getState()?.map(({ type, entity }) => [type, entity.id])).toEqual([
    ['team', 1],
    ['player', 839956],
    ['player', 826643],
    ['player', 12994],
    ['player', 750],
    ['uniqueTournament', 17],
    ['uniqueTournament', 1],
    ['uniqueTournament', 133],
    ['uniqueTournament', 16],
  ])
})
