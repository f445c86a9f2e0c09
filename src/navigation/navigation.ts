import { create } from 'zustand'
import { goToTop } from './goToTop'
import { addressOf, isPage, type Page, placeAt, samePage, type Tab, tabs } from './pages'

/** A page on a stack; the key tells two openings of the same page apart. */
export type OpenPage = Page & { key: number }

interface Navigation {
  tab: Tab
  stacks: Record<Tab, OpenPage[]>
  /** The page that is sliding out; it leaves the screen when its animation has ended. */
  leaving: OpenPage | null
}

/** What the browser keeps with each entry of its history. */
interface Entry {
  depth: number
  tab: Tab
  stacks: Record<Tab, OpenPage[]>
}

/** An older version of the app may have kept it: one with a tab or a page that is none here is no use. */
function readEntry(state: unknown): Entry | null {
  const { tab, stacks } = Object(state)
  const isStack = (stack: unknown) =>
    Array.isArray(stack) && stack.every((page) => isPage(page) && 'key' in page)
  const isWhole = tabs.includes(tab) && tabs.every((name) => isStack(stacks?.[name]))
  return isWhole ? (state as Entry) : null
}

const depthIn = (state: unknown): number => Number(Object(state).depth) || 0

const emptyStacks = () =>
  Object.fromEntries(tabs.map((tab) => [tab, []])) as unknown as Entry['stacks']

export const useNavigation = create<Navigation>(() => ({
  tab: tabs[0],
  stacks: emptyStacks(),
  leaving: null,
}))

const { getState, setState } = useNavigation
let lastKey = 0

/** Longer stacks lose their oldest page: a browser keeps only 50 entries, and two stacks must fit. */
const longestStack = 20

export const topPage = ({ tab, stacks }: Pick<Navigation, 'tab' | 'stacks'>) => stacks[tab].at(-1)

/** How many steps back the app can take: through this tab's pages, then through the first tab's. */
const depthOf = ({ tab, stacks }: Pick<Navigation, 'tab' | 'stacks'>) =>
  stacks[tab].length + (tab === tabs[0] ? 0 : 1 + stacks[tabs[0]].length)

const changeStack = (change: (stack: OpenPage[]) => OpenPage[]) => {
  const { tab, stacks } = getState()
  return { stacks: { ...stacks, [tab]: change(stacks[tab]) } }
}

/** Opens a page over the current tab. A second tap on the same thing opens nothing more. */
export function openPage(page: Page): void {
  if (samePage(topPage(getState()), page)) return
  lastKey += 1
  const opened = { ...page, key: lastKey }
  const change = (stack: OpenPage[]) => [...stack, opened].slice(-longestStack)
  setState({ ...changeStack(change), leaving: null })
  matchHistory()
}

/** Notes a choice in the page on top, which then survives a reload. */
export function keepInPage(choice: Partial<Page>): void {
  const keep = (stack: OpenPage[]) =>
    stack.map((page) => (page === stack.at(-1) ? ({ ...page, ...choice } as OpenPage) : page))
  setState(changeStack(keep))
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

/** One step back, as the browser's button and the phone's key do it, but without a wait for them. */
export function goBack(): void {
  if (depthOf(getState())) {
    stepBack()
    matchHistory()
  } else {
    history.back()
  }
}

/** Called by a page that has slid out. */
export const hasLeft = (key: number) =>
  setState(({ leaving }) => (leaving?.key === key ? { leaving: null } : {}))

function stepBack(): void {
  const { tab, stacks } = getState()
  const top = stacks[tab].at(-1)
  if (top) setState({ ...changeStack((stack) => stack.slice(0, -1)), leaving: top })
  else setState({ tab: tabs[0], leaving: null })
}

/**
 * The browser's history holds one entry for each step back that the app can take,
 * so that its back button and ours are the same thing. After a change of the app's
 * place this adds or drops entries until that is true, and names the place.
 */
let dropping = false

function matchHistory(): void {
  if (dropping) return
  const place = getState()
  const wanted = depthOf(place)
  let depth = depthIn(history.state)
  if (depth > wanted) {
    dropping = true
    history.go(wanted - depth)
    return
  }
  const address = addressOf({ tab: place.tab, page: topPage(place) ?? null })
  const entry = (at: number): Entry => ({ depth: at, tab: place.tab, stacks: place.stacks })
  if (depth === wanted) history.replaceState(entry(depth), '', address)
  while (depth < wanted) {
    depth += 1
    history.pushState(entry(depth), '', address)
  }
}

function followHistory({ state, hasUAVisualTransition }: PopStateEvent): void {
  if (dropping) {
    dropping = false
  } else {
    const steps = depthOf(getState()) - depthIn(state)
    const entry = readEntry(state)
    if (steps < 0 && entry) takeUp(entry)
    for (let step = 0; step < steps; step += 1) stepBack()
    // A swipe from the edge has shown the page's way out already.
    if (hasUAVisualTransition) setState({ leaving: null })
  }
  matchHistory()
}

/** Goes to the place that an entry holds. What is opened from there on gets a key of its own. */
function takeUp({ tab, stacks }: Entry): void {
  const pages = Object.values(stacks).flat()
  lastKey = Math.max(lastKey, ...pages.map(({ key }) => key))
  setState({ tab, stacks, leaving: null })
}

/** Starts at the place that a reloaded entry or the address names. */
export function startNavigation(): void {
  history.scrollRestoration = 'manual'
  const entry = readEntry(history.state)
  if (entry) {
    takeUp(entry)
  } else {
    const { tab, page } = placeAt(location.pathname)
    const stacks = emptyStacks()
    if (page) stacks[tab] = [{ ...page, key: ++lastKey }]
    setState({ tab, stacks })
  }
  addEventListener('popstate', followHistory)
  matchHistory()
}
