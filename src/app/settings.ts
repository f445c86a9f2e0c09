import { create } from 'zustand'
import { type Box, openBox } from '../storage/box'

/** A mode is stored as its place in this list. */
const themeModes = ['system', 'light', 'dark'] as const
export type ThemeMode = (typeof themeModes)[number]

interface Settings {
  themeMode: ThemeMode
  highContrast: boolean
}

export const useSettings = create<Settings>(() => ({ themeMode: 'dark', highContrast: false }))

let box: Box | undefined

export async function openSettings(): Promise<void> {
  box = await openBox('Theme', (stored) =>
    useSettings.setState({
      themeMode: themeModes.find((_, index) => index === stored.get('themeMode')) ?? 'dark',
      highContrast: stored.get('themeHighContrast') === true,
    }),
  )
}

const save = async (key: string, value: unknown) => box?.change(() => ({ put: [{ key, value }] }))

export const changeThemeMode = (mode: ThemeMode) => save('themeMode', themeModes.indexOf(mode))
export const changeHighContrast = (isOn: boolean) => save('themeHighContrast', isOn)

/**
 * Keeps the page's theme in line with the settings and with the device. The script in index.html
 * sets it before the first paint, from a copy of the settings: the mode, and "+contrast" when on.
 */
export function applyTheme(): void {
  const systemDark = matchMedia('(prefers-color-scheme: dark)')
  const apply = () => {
    const { themeMode, highContrast } = useSettings.getState()
    const isDark = themeMode === 'dark' || (themeMode === 'system' && systemDark.matches)
    const { dataset } = document.documentElement
    dataset.theme = isDark ? 'dark' : 'light'
    if (isDark && highContrast) dataset.contrast = 'high'
    else delete dataset.contrast
    try {
      localStorage.setItem('verdigrove-theme', themeMode + (highContrast ? '+contrast' : ''))
    } catch {
      // Without room for the copy, only the first paint may show another theme.
    }
  }
  useSettings.subscribe(apply)
  systemDark.addEventListener('change', apply)
}
