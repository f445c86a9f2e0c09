import { IconBallFootball, IconHome, IconSettings, IconStar, IconTrophy } from '@tabler/icons-react'
import { type ComponentType, lazy, type ReactNode } from 'react'
import { MatchesByDateScreen } from '../features/matches/day/MatchesByDateScreen'
import { fixed } from '../l10n/fixedTexts'
import { text } from '../l10n/text'
import type { Tab } from '../navigation/pages'
import { ScreenTitle } from '../ui/ScreenTitle'
import { LiveCountBadge } from './LiveCountBadge'

interface TabEntry {
  name: Tab
  label: () => string
  icon: ReactNode
  Screen: ComponentType
}

const LiveScreen = lazy(() => import('../features/matches/LiveScreen'))
const SettingsScreen = lazy(() => import('./SettingsScreen'))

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
    Screen: () => <ScreenTitle>{text('following')}</ScreenTitle>,
  },
  {
    name: 'explore',
    label: () => text('explore'),
    icon: <IconTrophy />,
    Screen: () => <ScreenTitle>{text('explore')}</ScreenTitle>,
  },
  {
    name: 'settings',
    label: () => text('settings'),
    icon: <IconSettings />,
    Screen: SettingsScreen,
  },
]
