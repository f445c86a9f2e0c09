import { initializeApp } from '@firebase/app'
import {
  ensureInitialized,
  fetchAndActivate,
  getRemoteConfig,
  getString,
} from '@firebase/remote-config'
import { config } from '#/config'
import { remoteDefaults } from './remoteDefaults'

/** Importing this file prepares the app's project; nothing is sent before the first fetch. */
const remoteConfig = getRemoteConfig(initializeApp(config.cloud ?? {}))
remoteConfig.settings = { fetchTimeoutMillis: 10_000, minimumFetchIntervalMillis: 30_000 }
remoteConfig.defaultConfig = remoteDefaults

export async function fetchValues(): Promise<void> {
  await ensureInitialized(remoteConfig)
  await fetchAndActivate(remoteConfig)
}

export const textOf = (parameter: string): string => getString(remoteConfig, parameter)
