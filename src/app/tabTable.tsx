import { IconBallFootball, IconHome, IconSettings, IconStar, IconTrophy } from '@tabler/icons-react'
import type { ComponentType, ReactNode } from 'react'
import ExploreScreen from '../features/competitions/explore/ExploreScreen'
import { MatchesByDateScreen } from '../features/matches/day/MatchesByDateScreen'
import LiveScreen from '../features/matches/LiveScreen'
import { fixed } from '../l10n/fixedTexts'
import { text } from '../l10n/text'
import type { Tab } from '../navigation/pages'
import FollowingTab from './FollowingTab'
import { LiveCountBadge } from './LiveCountBadge'
import SettingsScreen from './SettingsScreen'

interface TabEntry {
  name: Tab
  label: () => string
  icon: ReactNode
  Screen: ComponentType
}

/** The tabs as they stand in the bar. */
export const tabTable: TabEntry[] = [
  {
    name: 'home',
    label: () => fixed.home,
    icon: <IconHome />,
    Screen: MatchesByDateScreen,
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
    Screen: LiveScreen,
  },
  {
    name: 'following',
    label: () => text('following'),
    icon: <IconStar />,
    Screen: FollowingTab,
  },
  {
    name: 'explore',
    label: () => text('explore'),
    icon: <IconTrophy />,
    Screen: ExploreScreen,
  },
  {
    name: 'settings',
    label: () => text('settings'),
    icon: <IconSettings />,
    Screen: SettingsScreen,
  },
]
