import { type ComponentType, lazy, Suspense } from 'react'
import { text } from '../l10n/text'
import type { OpenPage } from '../navigation/navigation'
import type { Page } from '../navigation/pages'
import { BallLoadingView } from '../ui/BallLoadingView'
import { PageHeader } from '../ui/PageHeader'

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
  const title = 'name' in page ? page.name || '-' : text('search')
  if (!Component) return <PageHeader title={title} />
  return (
    <Suspense
      fallback={
        <>
          <PageHeader title={title} />
          <BallLoadingView />
        </>
      }
    >
      <Component {...page} />
    </Suspense>
  )
}
