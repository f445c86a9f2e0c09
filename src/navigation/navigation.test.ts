import { beforeEach, expect, test, vi } from 'vitest'
import { pagesIn, topPage } from './wayBack'

/** The browser's history as far as the app uses it: it forgets what lies more than 50 entries back. */
class BrowserHistory {
  entries: { state: unknown; address: string }[] = [{ state: null, address: '/' }]
  at = 0
  listener: (event: { state: unknown }) => void = () => {}

  get state() {
    return this.entries[this.at]?.state
  }
  get address() {
    return this.entries[this.at]?.address
  }
  pushState(state: unknown, _: string, address: string) {
    this.entries = [...this.entries.slice(0, this.at + 1), { state, address }].slice(-50)
    this.at = this.entries.length - 1
  }
  replaceState(state: unknown, _: string, address: string) {
    this.entries[this.at] = { state, address }
  }
  go(steps: number) {
    if (!this.entries[this.at + steps]) return
    this.at += steps
    this.listener({ state: this.state })
  }
  back() {
    this.go(-1)
  }
}

let history: BrowserHistory

/** Loads the app's page, at first or again. */
async function load() {
  vi.resetModules()
  vi.stubGlobal('location', { pathname: history.address })
  vi.stubGlobal('addEventListener', (_: string, listener: BrowserHistory['listener']) => {
    history.listener = listener
  })
  const navigation = await import('./navigation')
  navigation.startNavigation()
  return navigation
}

beforeEach(() => {
  history = new BrowserHistory()
  vi.stubGlobal('history', history)
})

const team = (id: number) => ({ page: 'team', id, name: `Team ${id}` }) as const

test('back leads through the pages of a tab, then of the first tab, and then out', async () => {
  const { openPage, openTab, goBack } = await load()
  openPage(team(1))
  openTab('live')
  openPage(team(2))
  const places = [history.address]
  while (history.at > 0) {
    goBack()
    places.push(history.address)
  }
  expect(places).toEqual(['/team/2', '/live', '/team/1', '/'])
})

test('a page takes the name that it tells of itself, whatever lies on top by then', async () => {
  const { openPage, goBack, namePage, useNavigation } = await load()
  const nameOnTop = () => (topPage(useNavigation.getState()) as { name: string }).name
  const player = { page: 'player', id: 1, name: 'Henrik Falkenau' } as const
  openPage(team(1))
  openPage({ ...player, name: 'H. Falkenau' })
  namePage({ ...player, name: '-' })
  expect(nameOnTop()).toBe('H. Falkenau')
  namePage(player)
  expect(nameOnTop()).toBe('Henrik Falkenau')
  goBack()
  namePage(player)
  expect(nameOnTop()).toBe('Team 1')
})

test('however many pages were opened, a tab is left and back still works', async () => {
  const { openPage, openTab, goBack } = await load()
  openPage(team(1))
  openTab('live')
  for (let id = 2; id < 80; id += 1) openPage(team(id))
  goBack()
  expect(history.address).toBe('/team/78')
  openTab('home')
  expect(history.address).toBe('/team/1')
  goBack()
  expect([history.address, history.at]).toEqual(['/', 0])
})

test('what has closed over a page leaves no step, however one comes by it again', async () => {
  const { openOverlay, closeOverlay, openPage } = await load()
  openPage(team(1))
  openOverlay('sheet')
  expect(history.at).toBe(2)
  closeOverlay('sheet')
  history.go(1)
  expect(history.at).toBe(1)

  // After a reload nothing lies over the page any more; one that was opened from there stays.
  openOverlay('sheet')
  openPage(team(2))
  const { goBack } = await load()
  expect([history.address, history.at]).toEqual(['/team/2', 2])
  goBack()
  expect([history.address, history.at]).toEqual(['/team/1', 1])
})

test('the oldest page of a long way takes along what lies over it', async () => {
  const { openOverlay, openPage, goBack, useNavigation } = await load()
  for (let id = 1; id < 40; id += 1) {
    openPage(team(id))
    openOverlay(`sheet of ${id}`)
  }
  openPage(team(40))
  const [oldest] = useNavigation.getState().stacks.home
  expect(oldest).toMatchObject({ page: 'team' })
  while (goBack()) {}
  expect([history.address, history.at]).toEqual(['/', 0])
})

test('pages opened after a reload are told apart from those ahead in the history', async () => {
  const before = await load()
  before.openPage(team(1))
  before.openPage(team(2))
  history.go(-2)
  const { openPage, useNavigation } = await load()
  history.go(2)
  openPage(team(3))
  const keys = pagesIn(useNavigation.getState().stacks.home).map(({ key }) => key)
  expect(new Set(keys).size).toBe(3)
})

test('the tab that was open in a page that was left says nothing of one opened after a reload', async () => {
  const before = await load()
  before.openPage(team(1))
  const [left] = pagesIn(before.useNavigation.getState().stacks.home)
  before.keepPageTab(left?.key ?? 0, 2)
  before.goBack()
  const { openPage, useNavigation } = await load()
  openPage(team(2))
  const { stacks, pageTabs } = useNavigation.getState()
  expect(pagesIn(stacks.home).map(({ key }) => pageTabs[key])).toEqual([undefined])
})

test('an entry that another version of the app has left gives way to its address', async () => {
  const stacks = { home: [], live: [], following: [], explore: [], settings: [] }
  for (const state of [
    'odd',
    { depth: 1, tab: 'home' },
    { depth: 1, tab: 'news', stacks: { ...stacks, news: [] } },
    { depth: 1, tab: 'home', stacks: { ...stacks, home: [{ page: 'stadium', id: 1, key: 1 }] } },
    { depth: 1, tab: 'home', stacks: { ...stacks, home: [{ ...team(1), name: {}, key: 1 }] } },
  ]) {
    history = new BrowserHistory()
    vi.stubGlobal('history', history)
    history.pushState(state, '', '/team/1')
    const { goBack } = await load()
    expect(history.address, JSON.stringify(state)).toBe('/team/1')
    expect(history.state).toMatchObject({
      tab: 'home',
      stacks: { home: [{ ...team(1), name: '' }] },
    })
    goBack()
    expect(history.address).toBe('/')
  }
})
