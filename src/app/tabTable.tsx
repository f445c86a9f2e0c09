import { IconBallFootball, IconHome, IconSettings, IconStar, IconTrophy } from '@tabler/icons-react'
import type { ComponentType, ReactNode } from 'react'
import { MatchesByDateScreen } from '../features/matches/day/MatchesByDateScreen'
import LiveScreen from '../features/matches/LiveScreen'
import { fixed } from '../l10n/fixedTexts'
import { text } from '../l10n/text'
import type { Tab } from '../navigation/pages'
import { ScreenTitle } from '../ui/ScreenTitle'
import { LiveCountBadge } from './LiveCountBadge'
import SettingsScreen from './SettingsScreen'

interface TabEntry {
  name: Tab
  label: () => string
  icon: ReactNode
  Screen: ComponentType
}

/**
 * The tabs as they stand in the bar. Screens that a tap should show at once are imported; a large one
 * that few open can be fetched `onDemand`.
 */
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
