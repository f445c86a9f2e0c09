import { useQuery } from '@tanstack/react-query'
import { useEffect, useLayoutEffect, useRef } from 'react'
import { queryClient } from '../../data/queryClient'
import { type SearchResult, searchResults } from '../../data/search'
import { text } from '../../l10n/text'
import { BallLoadingView } from '../../ui/BallLoadingView'
import { Loaded } from '../../ui/Loaded'
import { Scroller } from '../../ui/page/Scroller'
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

  // Asking from the timer itself saves the time that it takes to draw the page first.
  useEffect(() => {
    const timer = setTimeout(() => queryClient.prefetchQuery(search), pause)
    return () => clearTimeout(timer)
  }, [query])

  return (
    <Scroller>
      {answer.isPending ? (
        <BallLoadingView />
      ) : (
        <Loaded query={answer}>
          {(results) => <Found results={results} isOld={answer.isPlaceholderData} />}
        </Loaded>
      )}
    </Scroller>
  )
}

function Found({ results, isOld }: { results: SearchResult[]; isOld: boolean }) {
  const list = useRef<HTMLDivElement>(null)
  // Other results are read from their first one on.
  useLayoutEffect(() => {
    list.current?.closest('[data-scroller]')?.scrollTo(0, 0)
  }, [results])
  if (!results.length) return <p className={styles.none}>{text('empty_search_title')}</p>
  return (
    <div ref={list} className={styles.results} aria-busy={isOld}>
      <ResultRows results={results} />
    </div>
  )
}
