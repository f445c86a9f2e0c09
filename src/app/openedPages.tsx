import { queryOptions, useQuery } from '@tanstack/react-query'
import type { ComponentType, ReactNode } from 'react'
import { queryClient } from '../data/queryClient'
import { text } from '../l10n/text'
import type { OpenPage } from '../navigation/navigation'
import type { Page } from '../navigation/pages'
import { whenIdle } from '../platform/whenIdle'
import { BallLoadingView } from '../ui/BallLoadingView'
import { ErrorRetryView } from '../ui/ErrorRetryView'
import { Loaded } from '../ui/Loaded'
import { PageHeader } from '../ui/page/PageHeader'
import { ScreenFrame } from './ScreenFrame'

type PageOf<Name extends Page['page']> = Extract<Page, { page: Name }>
type Pages = {
  [Name in Page['page']]?: () => Promise<{ default: ComponentType<PageOf<Name>> }>
}

/** Where the code of each page stands. What is opened most comes first: so they are fetched. */
const pages: Pages = {
  match: () => import('../features/matches/page/MatchPage'),
  team: () => import('../features/team/TeamPage'),
  competition: () => import('../features/competitions/CompetitionPage'),
  search: () => import('../features/search/SearchPage'),
  player: () => import('../features/player/PlayerPage'),
  manager: () => import('../features/manager/ManagerPage'),
  transfers: () => import('../features/team/transfers/TransfersPage'),
}

/** Fetched once; what couldn't be had is asked for again when it is next needed. */
const codeOf = (page: Page['page']) =>
  queryOptions({
    queryKey: ['code', page],
    queryFn: async () => (await pages[page]?.())?.default as ComponentType<Page>,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    refetchOnReconnect: true,
  })

/** Fetches the code of all pages, one by one, while nobody waits for it: a tap finds it there. */
export async function preloadPages(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 2000))
  for (const page of Object.keys(pages) as Page['page'][]) {
    await new Promise<void>((resolve) => whenIdle(resolve))
    await queryClient.prefetchQuery(codeOf(page))
  }
}

export function renderPage({ key: _, ...page }: OpenPage) {
  const header = <PageHeader title={'name' in page ? page.name || '-' : text('search')} />
  if (!pages[page.page]) return header
  return (
    <ScreenFrame header={header}>
      <Opened page={page} header={header} />
    </ScreenFrame>
  )
}

function Opened({ page, header }: { page: Page; header: ReactNode }) {
  const underHeader = (view: ReactNode) => (
    <>
      {header}
      {view}
    </>
  )
  return (
    <Loaded
      query={useQuery(codeOf(page.page))}
      loading={underHeader(<BallLoadingView />)}
      error={(retry) => underHeader(<ErrorRetryView onRetry={retry} />)}
    >
      {(Component) => <Component {...page} />}
    </Loaded>
  )
}
