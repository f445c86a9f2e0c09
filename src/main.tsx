import '@fontsource-variable/asap/wght.css'
import '@fontsource-variable/oswald/wght.css'
import './app/theme/palette.css'
import './app/theme/theme.css'
import './app/theme/base.css'
import { createRoot } from 'react-dom/client'
import { openStores } from './app/openStores'
import { RootElement } from './app/RootElement'
import { followRemoteConfig } from './app/remoteConfig'
import { applyTheme } from './app/settings'
import { followDeviceLanguage } from './l10n/locale'
import { startNavigation } from './navigation/navigation'

async function start(root: HTMLElement) {
  applyTheme()
  await Promise.all([openStores(), followDeviceLanguage()])
  startNavigation()
  createRoot(root).render(<RootElement />)
  followRemoteConfig()
}

const root = document.getElementById('root')
if (root) start(root)
