import { IconRefresh } from '@tabler/icons-react'
import type { UseQueryResult } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { text } from '#/l10n/text'
import { Loaded } from './Loaded'
import styles from './LoadedBelow.module.css'
import { Spinner } from './Spinner'

interface LoadedBelowProps<T> {
  query: UseQueryResult<T>
  /** What the answer will roughly fill, in CSS: it finds its place free when it comes. */
  height?: string
  children: (data: T) => ReactNode
}

/** What unfolds below a row; it waits and fails in little room. */
export const LoadedBelow = <T,>({ query, height, children }: LoadedBelowProps<T>) => (
  <Loaded
    query={query}
    loading={
      <div className={styles.loading} style={{ height }}>
        <Spinner />
      </div>
    }
    error={(retry) => (
      <button type="button" className={styles.alone} aria-label={text('Try again')} onClick={retry}>
        <IconRefresh aria-hidden />
      </button>
    )}
  >
    {children}
  </Loaded>
)

/** Says that nothing belongs there. */
export const NothingBelow = () => <p className={styles.alone}>-</p>
