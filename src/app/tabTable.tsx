import { IconBallFootball, IconHome, IconSettings, IconStar, IconTrophy } from '@tabler/icons-react'
import type { ComponentType, ReactNode } from 'react'
import { text } from '#/l10n/text'
import type { Tab } from '#/navigation/pages'
import { LiveCountBadge } from './LiveCountBadge'
import { OwnTeamTab } from './OwnTeamTab'
import { onDemand } from './onDemand'

interface TabEntry {
  name: Tab
  label: () => string
  icon: ReactNode
  Screen: ComponentType
}

/** All but the first are fetched after it. */
export const tabsOnDemand = {
  days: onDemand('days', () => import('#/features/matches/day/MatchesByDateScreen')),
  following: onDemand('following', () => import('./FollowingTab')),
  explore: onDemand('explore', () => import('#/features/competitions/explore/ExploreScreen')),
  settings: onDemand('settings', () => import('./SettingsScreen')),
}

/** The tabs as they stand in the bar. */
export const tabTable: TabEntry[] = [
  {
    name: 'home',
    label: () => text('Home'),
    icon: <IconHome />,
    Screen: OwnTeamTab,
  },
  {
    name: 'live',
    label: () => text('live'),
    icon: (
      <>
        <IconBallFootball />
        <LiveCountBadge />
      </>
    ),
    Screen: tabsOnDemand.days,
  },
  {
    name: 'following',
    label: () => text('following'),
    icon: <IconStar />,
    Screen: tabsOnDemand.following,
  },
  {
    name: 'explore',
    label: () => text('explore'),
    icon: <IconTrophy />,
    Screen: tabsOnDemand.explore,
  },
  {
    name: 'settings',
    label: () => text('settings'),
    icon: <IconSettings />,
    Screen: tabsOnDemand.settings,
  },
]
