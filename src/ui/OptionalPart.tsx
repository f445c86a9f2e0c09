import type { UseQueryResult } from '@tanstack/react-query'
import type { ReactNode } from 'react'

interface OptionalPartProps<T> {
  query: UseQueryResult<T>
  /** Keeps the part's place until its first answer. */
  placeholder: ReactNode
  children: (data: T) => ReactNode
}

/** Whether there is nothing to wait for: the answer failed, or it was never asked for. */
export const isAbsent = ({ data, isFetched, isFetching }: UseQueryResult) =>
  data === undefined && (isFetched || !isFetching)

/** Draws what may be missing without harm: when there is no answer, it leaves quietly and for good. */
export function OptionalPart<T>({ query, placeholder, children }: OptionalPartProps<T>) {
  if (query.data !== undefined) return children(query.data)
  return isAbsent(query) ? null : placeholder
}
