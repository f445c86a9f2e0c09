import '@fontsource-variable/asap/wght.css'
import '@fontsource-variable/oswald/wght.css'
import './app/theme/palette.css'
import './app/theme/theme.css'
import './app/theme/base.css'
import { createRoot } from 'react-dom/client'
import { followKeyboard } from './app/keyboard'
import { askForOwnTeam } from './app/OwnTeamTab'
import { openStores } from './app/openStores'
import { RootElement } from './app/RootElement'
import { countLaunch } from './app/ratingCounters'
import { followRemoteConfig } from './app/remoteConfig'
import { followScrollKeys } from './app/scrollKeys'
import { applyTheme } from './app/settings'
import { releaseSplash } from './app/splash'
import { followDeviceLanguage } from './l10n/locale'
import { goBack, startNavigation } from './navigation/navigation'
import { followBackKey } from './platform/backKey'
import { keepAppOnDevice } from './platform/serviceWorker'

const longestWait = 1000

/**
 * The first screen waits for the device's language, though not for long: one that is late is taken
 * up when it is there. So is what the device keeps, mostly while the start picture still stands.
 */
async function start(root: HTMLElement) {
  applyTheme()
  openStores()
  await Promise.race([
    followDeviceLanguage(),
    new Promise((resolve) => setTimeout(resolve, longestWait)),
  ])
  if (location.pathname === '/') {
    askForOwnTeam()
    // The country is there already, and what depends on it is asked for before the screen is drawn.
    await new Promise((resolve) => setTimeout(resolve))
  }
  startNavigation()
  followBackKey(goBack)
  followKeyboard()
  followScrollKeys()
  releaseSplash()
  createRoot(root).render(<RootElement />)
  followRemoteConfig()
  countLaunch()
  keepAppOnDevice()
}

const root = document.getElementById('root')
if (root) start(root)
