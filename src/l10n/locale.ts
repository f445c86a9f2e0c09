import { useSyncExternalStore } from 'react'
import { loadTexts, type Texts } from './loadTexts'
import { type Locale, numbersTag, resolveLocale } from './resolveLocale'

/** The language that the app speaks now; English until another one is loaded. */
export let current: { locale: Locale; numbers: string; texts: Texts } = {
  locale: 'en',
  numbers: 'en',
  texts: new Map(),
}

const retryPeriod = 10_000

let wanted: Locale = 'en'
const listeners = new Set<() => void>()

/**
 * Makes a language current. Until it can be loaded, which is tried again and again, the app stays in
 * the language it speaks.
 */
export async function activateLocale(
  locale: Locale,
  preferred: readonly string[] = [],
): Promise<void> {
  wanted = locale
  try {
    const texts = await loadTexts(locale)
    if (wanted !== locale) return
    current = { locale, numbers: numbersTag(locale, preferred), texts }
  } catch (error) {
    console.error(`The language ${locale} could not be loaded`, error)
    setTimeout(() => wanted === locale && activateLocale(locale, preferred), retryPeriod)
    return
  }
  document.documentElement.lang = locale
  document.documentElement.dir = locale === 'ar' ? 'rtl' : 'ltr'
  for (const listener of listeners) listener()
}

/** Speaks the device's language, now and after the user changes it. */
export function followDeviceLanguage(): Promise<void> {
  const activate = () => activateLocale(resolveLocale(navigator.languages), navigator.languages)
  window.addEventListener('languagechange', activate)
  return activate()
}

/** The current language; as the `key` of the root element it draws every text again. */
export function useLocale(): Locale {
  return useSyncExternalStore(subscribe, () => current.locale)
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
