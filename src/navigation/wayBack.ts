import { isPage, type Page, type Tab, tabs } from './pages'

/** A page on a stack; the key tells two openings of the same page apart. */
export type OpenPage = Page & { key: number }

/** One step on the way back: a page, or what lies over it, such as a sheet. */
export type Step = OpenPage | { overlay: string }

/** Where the app is, and all that the way back leads through. A reload comes back to it. */
export interface WayBack {
  tab: Tab
  stacks: Record<Tab, Step[]>
  /** Which of its own tabs is open in a page, by its key, and at the root of a tab. */
  pageTabs: { [place: number | string]: number }
}

export const stacksOf = (stackOf: (tab: Tab) => Step[]) =>
  Object.fromEntries(tabs.map((tab) => [tab, stackOf(tab)])) as WayBack['stacks']

export const pagesIn = (stack: Step[]) => stack.filter((step) => 'page' in step)

export const topPage = ({ tab, stacks }: WayBack) => pagesIn(stacks[tab]).at(-1)

export function topOverlay({ tab, stacks }: WayBack): string | null {
  const top = stacks[tab].at(-1)
  return top && 'overlay' in top ? top.overlay : null
}

export const isOverlayOpen = ({ stacks }: WayBack, id: string) =>
  Object.values(stacks)
    .flat()
    .some((step) => 'overlay' in step && step.overlay === id)

/** How many steps back the app can take: through this tab's pages, then through the first tab's. */
export const depthOf = ({ tab, stacks }: WayBack) =>
  stacks[tab].length + (tab === tabs[0] ? 0 : 1 + stacks[tabs[0]].length)

/** A browser keeps only 50 entries, and two stacks must fit. */
const longestStack = 20

/** A stack that is too long loses its oldest page, with what lies over that. */
export const shorten = (stack: Step[]) =>
  stack.length > longestStack
    ? stack.slice(stack.findIndex((step, index) => index && 'page' in step))
    : stack

/** An older version of the app may have kept it: one with a tab or a page that is none here is no use. */
export function readWayBack(kept: unknown): WayBack | null {
  const { tab, stacks, pageTabs = {} } = Object(kept)
  const isStep = (step: unknown) => 'overlay' in Object(step) || (isPage(step) && 'key' in step)
  const isStack = (stack: unknown) => Array.isArray(stack) && stack.every(isStep)
  const isWhole = tabs.includes(tab) && tabs.every((name) => isStack(stacks?.[name]))
  return isWhole ? { tab, stacks, pageTabs } : null
}
