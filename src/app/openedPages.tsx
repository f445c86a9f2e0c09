import type { ComponentType, ReactNode } from 'react'
import TeamPage from '#/features/team/TeamPage'
import { text } from '#/l10n/text'
import type { Page } from '#/navigation/pages'
import type { OpenPage } from '#/navigation/wayBack'
import { PageHeader } from '#/ui/page/PageHeader'
import { onDemand } from './onDemand'
import { ScreenFrame } from './ScreenFrame'

type PageOf<Name extends Page['page']> = Extract<Page, { page: Name }>

/** What is opened most comes first: so they are fetched. The first tab has the page of a team. */
export const pagesOnDemand = {
  match: onDemand('match', () => import('#/features/matches/page/MatchPage')),
  competition: onDemand('competition', () => import('#/features/competitions/CompetitionPage')),
  search: onDemand('search', () => import('#/features/search/SearchPage')),
  player: onDemand('player', () => import('#/features/player/PlayerPage')),
  manager: onDemand('manager', () => import('#/features/manager/ManagerPage')),
  transfers: onDemand('transfers', () => import('#/features/team/transfers/TransfersPage')),
}

/** Which component shows a page. */
const components: { [Name in Page['page']]: ComponentType<PageOf<Name>> } = {
  team: TeamPage,
  ...pagesOnDemand,
}

export function renderPage({ key: _, ...page }: OpenPage) {
  const header = <PageHeader title={'name' in page ? page.name || '-' : text('search')} />
  const Component = components[page.page] as ComponentType<Page & { header: ReactNode }>
  return (
    <ScreenFrame header={header}>
      <Component {...page} header={header} />
    </ScreenFrame>
  )
}
