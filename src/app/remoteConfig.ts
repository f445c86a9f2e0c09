import { QueryObserver, queryOptions } from '@tanstack/react-query'
import { config } from '#/config'
import { queryClient } from '#/data/queryClient'
import { anyObject, type JsonObject } from '#/data/record'
import { periods } from '#/data/refreshEvery'
import { isServerThere } from '#/platform/startAgain'
import { remoteDefaults } from './remoteDefaults'

let cloudBackend: typeof import('./cloudBackend') | undefined

/**
 * The cloud backend's library is loaded only for an app that has a project there, and only while the
 * server answers: a browser never asks again for a script that it couldn't have.
 */
async function loadCloudBackend() {
  if (!config.cloud) return null
  if (!cloudBackend && !(await isServerThere())) throw new Error('The server is away')
  cloudBackend = await import('./cloudBackend')
  return cloudBackend
}

async function fetchAndActivate(): Promise<void> {
  try {
    await (await loadCloudBackend())?.fetchValues()
  } catch {
    console.debug('Unable to fetch remote config. Cached or default values will be used')
  }
}

async function readInitParameter(): Promise<JsonObject> {
  const text = (await loadCloudBackend())?.textOf('init') ?? remoteDefaults.init
  return anyObject(JSON.parse(text))
}

/** What the app's operators set from afar. */
export const remoteConfig = queryOptions({
  queryKey: ['remote-config'],
  queryFn: async () => {
    await fetchAndActivate()
    try {
      return await readInitParameter()
    } catch (error) {
      console.debug('Error refreshed RemoteConfig')
      throw error
    }
  },
  refetchInterval: periods.remoteConfig,
  retry: false,
})

/** Fetches it from now on. Start-up doesn't wait for this, and goes on without it. */
export function followRemoteConfig(): void {
  if (config.cloud) new QueryObserver(queryClient, remoteConfig).subscribe(() => {})
}
