import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { queryClient } from '#/data/queryClient'
import { searchResults } from '#/data/search'
import { text } from '#/l10n/text'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { Loaded } from '#/ui/Loaded'
import { Scroller } from '#/ui/page/Scroller'
import { ResultRows } from './ResultRows'
import styles from './SearchResults.module.css'

/** How long the field must be left alone before the service is asked, in milliseconds. */
const pause = 400

/** What is found for a text. What was found before stays to be read until there is an answer. */
export function SearchResults({ query }: { query: string }) {
  const search = searchResults(query)
  const answer = useQuery({
    ...search,
    enabled: false,
    placeholderData: (before) => (before?.length ? before : undefined),
  })

  // The pause begins with the letter, not when the page has been drawn with it.
  const writtenAt = useMemo(() => performance.now(), [query])
  const [asked, setAsked] = useState('')
  const isOldError = answer.isError && asked !== query

  // Asking from the timer itself saves the time that it takes to draw the page first.
  useEffect(() => {
    const ask = () => {
      setAsked(query)
      queryClient.prefetchQuery(search)
    }
    const timer = setTimeout(ask, writtenAt + pause - performance.now())
    return () => clearTimeout(timer)
  }, [query])

  return (
    <Scroller>
      {answer.isPending || isOldError ? (
        <BallLoadingView />
      ) : (
        <Loaded query={answer}>
          {(results) =>
            results.length ? (
              <div className={styles.results} aria-busy={answer.isPlaceholderData}>
                <ResultRows results={results} />
              </div>
            ) : (
              <p className={styles.none}>{text('empty_search_title')}</p>
            )
          }
        </Loaded>
      )}
    </Scroller>
  )
}
