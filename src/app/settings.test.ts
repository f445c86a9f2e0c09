import 'fake-indexeddb/auto'
import { openDB } from 'idb'
import { expect, test, vi } from 'vitest'
import { changeHighContrast, changeThemeMode, openSettings, useSettings } from './settings'

test('settings hold, and what makes no sense reads as the default', async () => {
  const settings = () => {
    const { themeMode, highContrast } = useSettings.getState()
    return [themeMode, highContrast]
  }
  await openSettings()
  expect(settings()).toEqual(['dark', false])

  await changeThemeMode('system')
  await changeHighContrast(true)
  expect(settings()).toEqual(['system', true])

  const database = await openDB('verdigrove')
  expect(await database.getAll('Theme')).toEqual([true, 0])
  for (const [mode, contrast, ...read] of [
    [1, true, 'light', true],
    [3, 1, 'dark', false],
    ['1', 'true', 'dark', false],
  ]) {
    await database.put('Theme', mode, 'themeMode')
    await database.put('Theme', contrast, 'themeHighContrast')
    await openSettings()
    expect(settings()).toEqual(read)
  }
})

test('a choice holds at once and is kept, also while the box is still opening', async () => {
  vi.resetModules()
  const { openSettings, changeThemeMode, useSettings } = await import('./settings')
  openSettings()
  const isKept = changeThemeMode('light')
  expect(useSettings.getState().themeMode).toBe('light')
  expect(await isKept).toBe(true)
  expect(useSettings.getState().themeMode).toBe('light')
})
