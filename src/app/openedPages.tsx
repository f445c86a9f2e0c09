import { type ComponentType, lazy, useState } from 'react'
import { text } from '../l10n/text'
import type { OpenPage } from '../navigation/navigation'
import type { Page } from '../navigation/pages'
import { PageHeader } from '../ui/page/PageHeader'
import { ScreenFrame } from './ScreenFrame'

type PageOf<Name extends Page['page']> = Extract<Page, { page: Name }>
type PageComponents = { [Name in Page['page']]?: ComponentType<PageOf<Name>> }

/** A page that is loaded when it is first opened. One that is there by then shows without a wait. */
function loadedPage<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Loaded: ComponentType<Props> | undefined
  const preload = async () => {
    const module = await load()
    Loaded = module.default
    return module
  }
  const Lazy = lazy(preload)
  const Opened = (props: Props) => {
    const [Component] = useState(() => Loaded ?? Lazy)
    return <Component {...props} />
  }
  return Object.assign(Opened, { preload })
}

const MatchPage = loadedPage(() => import('../features/matches/page/MatchPage'))
const CompetitionPage = loadedPage(() => import('../features/competitions/CompetitionPage'))
const TeamPage = loadedPage(() => import('../features/team/TeamPage'))
const TransfersPage = loadedPage(() => import('../features/team/transfers/TransfersPage'))
const PlayerPage = loadedPage(() => import('../features/player/PlayerPage'))
const ManagerPage = loadedPage(() => import('../features/manager/ManagerPage'))

/** Which component shows a page. */
const components: PageComponents = {
  match: MatchPage,
  competition: CompetitionPage,
  team: TeamPage,
  transfers: TransfersPage,
  player: PlayerPage,
  manager: ManagerPage,
}

/** Fetches the pages while nobody waits for them, so that a tap finds them there. */
export function preloadPages(): void {
  setTimeout(() => {
    for (const page of [MatchPage, PlayerPage, TeamPage, CompetitionPage, ManagerPage]) {
      page.preload().catch(() => {})
    }
  }, 2000)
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
