import { queryOptions } from '@tanstack/react-query'
import { queryClient } from './queryClient'
import type { JsonObject } from './record'
import { dataOf, request } from './request'

export const keyOfPath = (path: string) => path.split('/').slice(1)

/**
 * A query for what the service answers at a path. The path is its key too: all who ask for the same
 * thing share one answer, and what lies below a path is refreshed with it. A service that refuses
 * the path is asked `otherwise`.
 */
export const answerTo = <T>(path: string, read: (body: JsonObject) => T, otherwise?: string) =>
  queryOptions({
    queryKey: keyOfPath(path),
    queryFn: ({ signal }) => dataOf(request<T | null>(path, read, null, { signal, otherwise })),
  })

/** Asks anew for all that is looked at below some paths; the rest follows when it is looked at. */
export const refresh = (...paths: string[]) =>
  Promise.all(paths.map((path) => queryClient.invalidateQueries({ queryKey: keyOfPath(path) })))
