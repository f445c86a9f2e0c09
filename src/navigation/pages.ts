/** The five tabs, in the order in which they stand. The first is where the back key ends. */
export const tabs = ['home', 'live', 'following', 'explore', 'settings'] as const
export type Tab = (typeof tabs)[number]

/** A page on top of a tab. What it holds survives a reload, so it is small and plain. */
export type Page =
  | { page: 'match'; id: number; name: string }
  | { page: 'competition'; id: number; name: string; seasonId?: number }
  | { page: 'team'; id: number; name: string }
  | { page: 'transfers'; id: number; name: string }
  | { page: 'player'; id: number; name: string; shirt?: string | undefined }
  | { page: 'manager'; id: number; name: string }
  | { page: 'search' }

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
  const kind = (['match', 'competition', 'team', 'transfers', 'player', 'manager'] as const).find(
    (page) => page === first,
  )
  return id !== null && kind ? { ...home, page: { page: kind, id, name: '' } } : home
}
