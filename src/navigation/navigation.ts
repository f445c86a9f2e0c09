import { create } from 'zustand'
import { goToTop } from './goToTop'
import { addressOf, isPage, type Page, placeAt, samePage, type Tab, tabs } from './pages'

/** A page on a stack; the key tells two openings of the same page apart. */
export type OpenPage = Page & { key: number }

/** One step on the way back: a page, or what lies over it, such as a sheet. */
export type Step = OpenPage | { overlay: string }

type Stacks = Record<Tab, Step[]>

interface Navigation {
  tab: Tab
  stacks: Stacks
  /** The page that is sliding out; it leaves the screen when its animation has ended. */
  leaving: OpenPage | null
}

/** What the browser keeps with each entry of its history. */
interface Entry {
  depth: number
  tab: Tab
  stacks: Stacks
}

/** An older version of the app may have kept it: one with a tab or a page that is none here is no use. */
function readEntry(state: unknown): Entry | null {
  const { tab, stacks } = Object(state)
  const isStep = (step: unknown) => 'overlay' in Object(step) || (isPage(step) && 'key' in step)
  const isStack = (stack: unknown) => Array.isArray(stack) && stack.every(isStep)
  const isWhole = tabs.includes(tab) && tabs.every((name) => isStack(stacks?.[name]))
  return isWhole ? (state as Entry) : null
}

const depthIn = (state: unknown): number => Number(Object(state).depth) || 0

const stacksOf = (stackOf: (tab: Tab) => Step[]) =>
  Object.fromEntries(tabs.map((tab) => [tab, stackOf(tab)])) as Stacks

export const useNavigation = create<Navigation>(() => ({
  tab: tabs[0],
  stacks: stacksOf(() => []),
  leaving: null,
}))

const { getState, setState } = useNavigation
let lastKey = 0

/** A browser keeps only 50 entries, and two stacks must fit. */
const longestStack = 20

/** A stack that is too long loses its oldest page, with what lies over that. */
const shorten = (stack: Step[]) =>
  stack.length > longestStack
    ? stack.slice(stack.findIndex((step, index) => index && 'page' in step))
    : stack

type Place = Pick<Navigation, 'tab' | 'stacks'>

export const pagesIn = (stack: Step[]) => stack.filter((step) => 'page' in step)

export const topPage = ({ tab, stacks }: Place) => pagesIn(stacks[tab]).at(-1)

export function topOverlay({ tab, stacks }: Place): string | null {
  const top = stacks[tab].at(-1)
  return top && 'overlay' in top ? top.overlay : null
}

export const isOverlayOpen = ({ stacks }: Place, id: string) =>
  Object.values(stacks)
    .flat()
    .some((step) => 'overlay' in step && step.overlay === id)

/** How many steps back the app can take: through this tab's pages, then through the first tab's. */
const depthOf = ({ tab, stacks }: Place) =>
  stacks[tab].length + (tab === tabs[0] ? 0 : 1 + stacks[tabs[0]].length)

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
export const hasLeft = (key: number) =>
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

/**
 * The browser's history holds one entry for each step back that the app can take,
 * so that its back button and ours are the same thing. After a change of the app's
 * place this adds or drops entries until that is true, and names the place.
 */
let dropping = false
/** The depth of the present entry. Not every browser's `history.state` is true while its event is heard. */
let depth = 0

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
  const entry = (at: number): Entry => ({ depth: at, tab: place.tab, stacks: place.stacks })
  if (depth === wanted) history.replaceState(entry(depth), '', address)
  while (depth < wanted) {
    depth += 1
    history.pushState(entry(depth), '', address)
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
  depth = depthIn(state)
  if (dropping) {
    dropping = false
    clearTimeout(nextTry)
  } else {
    const steps = depthOf(getState()) - depth
    const entry = readEntry(state)
    if (steps < 0 && entry) takeUp(entry)
    for (let step = 0; step < steps; step += 1) stepBack()
    // A swipe from the edge has shown the page's way out already.
    if (hasUAVisualTransition) setState({ leaving: null })
  }
  matchHistory()
}

/**
 * Goes to the place that an entry holds, without what lay over its pages and has been closed since.
 * What is opened from there on gets a key of its own.
 */
function takeUp({ tab, stacks }: Entry): void {
  const keys = pagesIn(Object.values(stacks).flat()).map(({ key }) => key)
  lastKey = Math.max(lastKey, ...keys)
  const isThere = (step: Step) => 'page' in step || isOverlayOpen(getState(), step.overlay)
  setState({ tab, stacks: stacksOf((name) => stacks[name].filter(isThere)), leaving: null })
}

/** Starts at the place that a reloaded entry or the address names. */
export function startNavigation(): void {
  history.scrollRestoration = 'manual'
  const entry = readEntry(history.state)
  if (entry) {
    takeUp(entry)
  } else {
    const { tab, page } = placeAt(location.pathname)
    const stack = page ? [{ ...page, key: ++lastKey }] : []
    setState({ tab, stacks: stacksOf((name) => (name === tab ? stack : [])) })
  }
  depth = depthIn(history.state)
  ownLength = history.length
  addEventListener('popstate', followHistory)
  matchHistory()
}
