import type { UseQueryResult } from '@tanstack/react-query'
import type { ReactNode } from 'react'

interface OptionalPartProps<T> {
  query: UseQueryResult<T>
  /** Keeps the part's place until its first answer. */
  placeholder: ReactNode
  children: (data: T) => ReactNode
}

/** Draws what may be missing without harm: when there is no answer, it leaves quietly and for good. */
export function OptionalPart<T>({ query, placeholder, children }: OptionalPartProps<T>) {
  const { data, isFetched, isFetching } = query
  if (data !== undefined) return children(data)
  return isFetched || !isFetching ? null : placeholder
}
