import { create } from 'zustand'
import { goToTop } from './goToTop'
import { addressOf, type Page, placeAt, samePage, type Tab, tabs } from './pages'
import {
  depthOf,
  isOverlayOpen,
  type OpenPage,
  pagesIn,
  readWayBack,
  type Step,
  shorten,
  stacksOf,
  topOverlay,
  topPage,
  type WayBack,
} from './wayBack'

interface Navigation extends WayBack {
  /** The page that is sliding out; it leaves the screen when its animation has ended. */
  leaving: OpenPage | null
}

export const useNavigation = create<Navigation>(() => ({
  tab: tabs[0],
  stacks: stacksOf(() => []),
  pageTabs: {},
  leaving: null,
}))

const { getState, setState } = useNavigation
let lastKey = 0

const changeStack = (change: (stack: Step[]) => Step[]) => {
  const { tab, stacks } = getState()
  return { stacks: { ...stacks, [tab]: change(stacks[tab]) } }
}

/** Opens a page over the current tab. A second tap on the same thing opens nothing more. */
export function openPage(page: Page): void {
  if (samePage(topPage(getState()), page)) return
  lastKey += 1
  const opened = { ...page, key: lastKey }
  setState({ ...changeStack((stack) => shorten([...stack, opened])), leaving: null })
  matchHistory()
}

/** Opens what lies over the present page; `useOverlay` shows it. */
export function openOverlay(id: string): void {
  if (isOverlayOpen(getState(), id)) return
  setState(changeStack((stack) => [...stack, { overlay: id }]))
  matchHistory()
}

export function closeOverlay(id: string): void {
  if (topOverlay(getState()) === id) goBack()
}

/** Notes a choice in the page on top, which then survives a reload. */
export function keepInPage(choice: Partial<Page>): void {
  const top = topPage(getState())
  const keep = (step: Step) => (step === top ? ({ ...top, ...choice } as OpenPage) : step)
  setState(changeStack((stack) => stack.map(keep)))
  matchHistory()
}

/** Notes which of its tabs a page shows; see `usePageTab`. Nothing is drawn anew for it. */
export function keepPageTab(place: number | Tab, index: number): void {
  setState(({ pageTabs }) => ({ pageTabs: { ...pageTabs, [place]: index } }))
  matchHistory()
}

/** A page that was opened by its address, or with a short name, tells its own when it knows it. */
export function namePage(named: Extract<Page, { id: number }>): void {
  const { name } = named
  const page = topPage(getState())
  const isOther = page && 'name' in page && samePage(page, named) && page.name !== name
  if (isOther && name && name !== '-') keepInPage({ name })
}

/** Opens a tab as it was left. The tab that is open already goes back to its root, or to its top. */
export function openTab(tab: Tab): void {
  const top = topPage(getState())
  if (tab !== getState().tab) setState({ tab, leaving: null })
  else if (top) setState({ ...changeStack(() => []), leaving: top })
  else goToTop()
  matchHistory()
}

/** One step back, as the browser's button does it, but without a wait for it. Tells whether there was one. */
export function goBack(): boolean {
  if (!depthOf(getState())) return false
  stepBack()
  matchHistory()
  return true
}

/** Called by a page that has slid out. */
export const noteLeft = (key: number) =>
  setState(({ leaving }) => (leaving?.key === key ? { leaving: null } : {}))

function stepBack(): void {
  const { tab, stacks, leaving } = getState()
  const top = stacks[tab].at(-1)
  if (top) {
    const change = changeStack((stack) => stack.slice(0, -1))
    setState({ ...change, leaving: 'page' in top ? top : leaving })
  } else {
    setState({ tab: tabs[0], leaving: null })
  }
}

/** Entries are on their way out; until the browser says that they are gone, nothing else changes. */
let dropping = false
/** The depth of the present entry. Not every browser's `history.state` is true while its event is heard. */
let depth = 0

/**
 * The browser's history holds one entry for each step back that the app can take,
 * so that its back button and ours are the same thing. After a change of the app's
 * place this adds or drops entries until that is true, and names the place.
 */
function matchHistory(): void {
  if (dropping) return
  const place = getState()
  const wanted = depthOf(place)
  if (depth > wanted) {
    dropping = true
    dropEntries(depth - wanted)
    return
  }
  const address = addressOf({ tab: place.tab, page: topPage(place) ?? null })
  const { leaving: _, ...wayBack } = place
  if (depth === wanted) history.replaceState({ depth, ...wayBack }, '', address)
  while (depth < wanted) {
    depth += 1
    history.pushState({ depth, ...wayBack }, '', address)
    ownLength = history.length
  }
}

/** How long the history was when the app last added to it. */
let ownLength = 0
let nextTry: ReturnType<typeof setTimeout>

/**
 * A page of another site that lay over the app may have added entries of its own. Where the browser
 * can't tell them apart, a step back may end in one of them, of which nobody hears: then the next follows.
 */
function dropEntries(count: number): void {
  const { navigation } = globalThis
  const entry = navigation?.entries()[(navigation.currentEntry?.index ?? 0) - count]
  if (entry) {
    navigation.traverseTo(entry.key).committed?.catch(() => {})
    return
  }
  history.go(-count)
  if (history.length > ownLength) nextTry = setTimeout(dropEntries, 300, count)
}

function followHistory({ state, hasUAVisualTransition }: PopStateEvent): void {
  depth = Number(state?.depth) || 0
  if (dropping) {
    dropping = false
    clearTimeout(nextTry)
  } else {
    const steps = depthOf(getState()) - depth
    const ahead = steps < 0 && readWayBack(state)
    if (ahead) takeUp(ahead)
    for (let step = 0; step < steps; step += 1) stepBack()
    // A swipe from the edge has shown the page's way out already.
    if (hasUAVisualTransition) setState({ leaving: null })
  }
  matchHistory()
}

/**
 * Goes to a place that the history has kept, without what lay over its pages and has been closed since.
 * What is opened from there on gets a key of its own.
 */
function takeUp({ tab, stacks, pageTabs }: WayBack): void {
  const now = getState()
  const keys = pagesIn(Object.values(stacks).flat()).map(({ key }) => key)
  // Pages that were left may still have an open tab here.
  const places = Object.keys(pageTabs).map((place) => Number(place) || 0)
  lastKey = Math.max(lastKey, ...keys, ...places)
  const isThere = (step: Step) => 'page' in step || isOverlayOpen(now, step.overlay)
  setState({
    tab,
    stacks: stacksOf((name) => stacks[name].filter(isThere)),
    pageTabs: { ...pageTabs, ...now.pageTabs },
    leaving: null,
  })
}

/** Starts at the place that a reloaded entry or the address names. */
export function startNavigation(): void {
  history.scrollRestoration = 'manual'
  const kept = readWayBack(history.state)
  if (kept) {
    takeUp(kept)
  } else {
    const { tab, page } = placeAt(location.pathname)
    const stack = page ? [{ ...page, key: ++lastKey }] : []
    setState({ tab, stacks: stacksOf((name) => (name === tab ? stack : [])) })
  }
  depth = Number(history.state?.depth) || 0
  ownLength = history.length
  addEventListener('popstate', followHistory)
  matchHistory()
}
