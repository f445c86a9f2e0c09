import { create } from 'zustand'
import { matchNavigationBar } from '#/platform/systemSurfaces'
import { type Box, openBox } from '#/storage/box'

/** A mode is stored as its place in this list. */
const themeModes = ['system', 'light', 'dark'] as const
type ThemeMode = (typeof themeModes)[number]

interface Settings {
  themeMode: ThemeMode
  highContrast: boolean
}

/**
 * A copy of the settings outside the box: the mode, and "+contrast" when on. The script in
 * index.html reads it before the first paint, and it holds where the box has no choice or no answer.
 */
const copyName = 'verdigrove-theme'

function readCopy(): Settings {
  let copy: string | null = null
  try {
    copy = localStorage.getItem(copyName)
  } catch {}
  const [mode, contrast] = copy?.split('+') ?? []
  return {
    themeMode: themeModes.find((each) => each === mode) ?? 'dark',
    highContrast: contrast === 'contrast',
  }
}

function writeCopy({ themeMode, highContrast }: Settings): void {
  try {
    localStorage.setItem(copyName, themeMode + (highContrast ? '+contrast' : ''))
  } catch {
    // Without room for the copy, only the first paint may show another theme.
  }
}

export const useSettings = create<Settings>(readCopy)

let box: Box | undefined

export function openSettings(): Promise<void> {
  box = openBox('Theme', (stored) => {
    const mode = stored.get('themeMode')
    const contrast = stored.get('themeHighContrast')
    useSettings.setState((copy) => ({
      themeMode:
        mode === undefined
          ? copy.themeMode
          : (themeModes.find((_, index) => index === mode) ?? 'dark'),
      highContrast: contrast === undefined ? copy.highContrast : contrast === true,
    }))
  })
  return box.opened
}

function save(change: Partial<Settings>, key: string, value: unknown) {
  useSettings.setState(change)
  return box?.change(() => ({ put: [{ key, value }] }))
}

export const changeThemeMode = (themeMode: ThemeMode) =>
  save({ themeMode }, 'themeMode', themeModes.indexOf(themeMode))
export const changeHighContrast = (highContrast: boolean) =>
  save({ highContrast }, 'themeHighContrast', highContrast)

/** Keeps the page's theme in line with the settings and with the device. */
export function applyTheme(): void {
  const systemDark = matchMedia('(prefers-color-scheme: dark)')
  const { dataset } = document.documentElement

  const look = () => {
    const { themeMode, highContrast } = useSettings.getState()
    const isDark = themeMode === 'dark' || (themeMode === 'system' && systemDark.matches)
    return {
      theme: isDark ? 'dark' : 'light',
      contrast: isDark && highContrast ? 'high' : 'normal',
    } as const
  }
  const apply = () => {
    const { theme, contrast } = look()
    matchNavigationBar(theme)
    if (theme !== dataset.theme || contrast !== dataset.contrast) {
      fade(() => Object.assign(dataset, look()))
    }
  }
  apply()
  useSettings.subscribe(apply)
  useSettings.subscribe(writeCopy)
  systemDark.addEventListener('change', apply)
}

/** Draws a change of the whole page as a short fade where the browser can. */
function fade(change: () => void): void {
  if (document.startViewTransition) document.startViewTransition(change).ready.catch(() => {})
  else change()
}
