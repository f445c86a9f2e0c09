/** The five tabs; how they stand is told by `tabTable`. The first is where the back key ends. */
export const tabs = ['home', 'live', 'following', 'explore', 'settings'] as const
export type Tab = (typeof tabs)[number]

/** The kinds of pages that are about one match, team or the like. */
const subjects = ['match', 'competition', 'team', 'transfers', 'player', 'manager'] as const

type PageAbout<Subject> = Subject extends string
  ? { page: Subject; id: number; name: string; seasonId?: number; shirt?: string | undefined }
  : never

/** A page on top of a tab. What it holds survives a reload, so it is small and plain. */
export type Page = PageAbout<(typeof subjects)[number]> | { page: 'search' }

/** Whether a value that was kept is a page; a page of another version of the app may be none here. */
export function isPage(value: unknown): value is Page {
  const { page, id, name } = Object(value)
  return (
    page === 'search' ||
    (subjects.includes(page) && Number.isInteger(id) && typeof name === 'string')
  )
}

export interface Place {
  tab: Tab
  page: Page | null
}

export const samePage = (a: Page | undefined, b: Page): boolean =>
  a?.page === b.page && (!('id' in b) || ('id' in a && a.id === b.id))

export function addressOf({ tab, page }: Place): string {
  if (page) return 'id' in page ? `/${page.page}/${page.id}` : `/${page.page}`
  return tab === tabs[0] ? '/' : `/${tab}`
}

/** Reads an address; one that names nothing opens the first tab. */
export function placeAt(address: string): Place {
  const [, first = '', second = '', ...rest] = address.replace(/\/+$/, '').split('/')
  const home: Place = { tab: tabs[0], page: null }
  if (rest.length) return home
  if (!second) {
    if (first === 'search') return { ...home, page: { page: 'search' } }
    return { tab: tabs.find((tab) => tab === first) ?? tabs[0], page: null }
  }
  const id = /^\d{1,15}$/.test(second) ? Number(second) : null
  const subject = subjects.find((page) => page === first)
  return id !== null && subject ? { ...home, page: { page: subject, id, name: '' } } : home
}
