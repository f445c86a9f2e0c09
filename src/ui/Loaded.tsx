import type { UseQueryResult } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { BallLoadingView } from './BallLoadingView'
import { ErrorRetryView } from './ErrorRetryView'

interface LoadedProps<T> {
  query: UseQueryResult<T>
  children: (data: T) => ReactNode
  /** Stand in for the loading and the error view; null where a card may be missing without harm. */
  loading?: ReactNode
  error?: ReactNode
}

/**
 * Draws what a query brings. Loading and failure show only while there is nothing to show yet:
 * a refresh never takes away what is on screen.
 */
export function Loaded<T>({ query, children, loading, error }: LoadedProps<T>) {
  const { data, isError, isFetching, refetch } = query
  if (data !== undefined) return children(data)
  if (isError && !isFetching) {
    return error === undefined ? <ErrorRetryView onRetry={() => refetch()} /> : error
  }
  return loading === undefined ? <BallLoadingView /> : loading
}
