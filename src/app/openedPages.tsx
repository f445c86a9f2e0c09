import { type ComponentType, lazy } from 'react'
import { text } from '../l10n/text'
import type { OpenPage } from '../navigation/navigation'
import type { Page } from '../navigation/pages'
import { PageHeader } from '../ui/PageHeader'
import { ScreenFrame } from './ScreenFrame'

type PageOf<Name extends Page['page']> = Extract<Page, { page: Name }>
type PageComponents = { [Name in Page['page']]?: ComponentType<PageOf<Name>> }

const loadMatchPage = () => import('../features/matches/page/MatchPage')

/** Which component shows a page. Each is loaded when it is first opened. */
const components: PageComponents = {
  match: lazy(loadMatchPage),
}

/** Fetches what is opened most while nobody waits for it, so that a tap finds it there. */
export function preloadPages(): void {
  setTimeout(() => loadMatchPage().catch(() => {}), 2000)
}

export function renderPage({ key: _, ...page }: OpenPage) {
  const Component = components[page.page] as ComponentType<Page> | undefined
  const header = <PageHeader title={'name' in page ? page.name || '-' : text('search')} />
  if (!Component) return header
  return (
    <ScreenFrame header={header}>
      <Component {...page} />
    </ScreenFrame>
  )
}
