import type { UseQueryResult } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { BallLoadingView } from './BallLoadingView'
import { ErrorRetryView } from './ErrorRetryView'

interface LoadedProps<T> {
  query: UseQueryResult<T>
  children: (data: T) => ReactNode
  /** Stand in for the loading and the error view; null where a card may be missing without harm. */
  loading?: ReactNode
  error?: (retry: () => void) => ReactNode
}

/**
 * Draws what a query brings. While there is nothing yet, loading shows for the first try and for
 * each that the user asks for. A refresh changes nothing but what it brings.
 */
export function Loaded<T>({ query, children, loading, error }: LoadedProps<T>) {
  const { data, isFetchedAfterMount, isFetching, refetch } = query
  const [isRetrying, setRetrying] = useState(false)
  if (data !== undefined) return children(data)
  if (isRetrying || (isFetching && !isFetchedAfterMount)) {
    return loading === undefined ? <BallLoadingView /> : loading
  }
  const retry = () => {
    setRetrying(true)
    refetch().finally(() => setRetrying(false))
  }
  return error ? error(retry) : <ErrorRetryView onRetry={retry} />
}
