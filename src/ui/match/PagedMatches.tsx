import { type UseInfiniteQueryResult, useInfiniteQuery } from '@tanstack/react-query'
import { useLayoutEffect, useMemo, useRef } from 'react'
import { matchPages } from '#/data/matchPages'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { useGoToTop } from '#/navigation/goToTop'
import { BallLoadingView } from '../BallLoadingView'
import { ErrorRetryView } from '../ErrorRetryView'
import { NoDataView } from '../NoDataView'
import { Spinner } from '../Spinner'
import { KeepPlace } from './KeepPlace'
import { MatchGroupCard } from './MatchGroupCard'
import { matchGroups } from './matchGroups'
import styles from './PagedMatches.module.css'

interface PagedMatchesProps {
  /** Where the service has the pages: "/team/17/events". */
  path: string
  /** The name of the group to which a match belongs; neighbours of one name stand together. */
  titleOf: (event: Event) => string | null
  teamId?: number
}

const isPending = ({ data, isFetching }: UseInfiniteQueryResult) => !data && isFetching

/**
 * The matches of a team or a season. It opens at the next ones with the last results just above,
 * and grows at both ends.
 */
export function PagedMatches({ path, titleOf, teamId }: PagedMatchesProps) {
  const past = useInfiniteQuery(matchPages(path, 'last'))
  const coming = useInfiniteQuery(matchPages(path, 'next'))
  const [older, newer] = [past.data?.pages, coming.data?.pages]
  const groups = useMemo(
    () =>
      matchGroups(
        older?.toReversed().flatMap(({ events }) => events) ?? [],
        newer?.flatMap(({ events }) => events) ?? [],
        titleOf,
      ),
    [older, newer, titleOf],
  )
  if (!past.data && !coming.data) {
    if (isPending(past) || isPending(coming)) return <BallLoadingView />
    const retry = () => {
      past.refetch()
      coming.refetch()
    }
    return <ErrorRetryView onRetry={retry} />
  }
  const hasAll = past.data && coming.data && !past.hasNextPage && !coming.hasNextPage
  if (!groups.length && hasAll) return <NoDataView />
  return (
    <>
      <End query={past} />
      <KeepPlace first={groups[0]?.events[0]?.id}>
        {groups.map(({ key, title, events }) => (
          <MatchGroupCard key={key} title={title} events={events} teamId={teamId} />
        ))}
      </KeepPlace>
      <End query={coming} isLast />
      <OpenAt match={newer?.[0]?.events[0]?.id ?? older?.[0]?.events.at(-1)?.id} />
    </>
  )
}

/** Asks for more shortly before one gets there, and says what has become of it. */
function End({ query, isLast }: { query: UseInfiniteQueryResult; isLast?: boolean }) {
  const end = useRef<HTMLDivElement>(null)
  const { data, hasNextPage, isFetching, isFetchingNextPage, isError, fetchNextPage, refetch } =
    query
  const wantsMore = hasNextPage && !isFetching && !isError
  useLayoutEffect(() => {
    const element = end.current
    if (!element || !wantsMore) return
    const observer = new IntersectionObserver(
      (entries) => entries.at(-1)?.isIntersecting && fetchNextPage(),
      { root: element.closest('[data-scroller]'), rootMargin: '900px 0px' },
    )
    observer.observe(element)
    return () => observer.disconnect()
  }, [wantsMore, fetchNextPage])
  return (
    <div
      ref={end}
      className={`${styles.end} ${data ? '' : styles.missing} ${isLast ? styles.last : ''}`}
    >
      {isFetchingNextPage || isPending(query) ? (
        <Spinner />
      ) : isError ? (
        <ErrorRetryView onRetry={() => (data ? fetchNextPage() : refetch())} />
      ) : (
        isLast && !hasNextPage && text('- E N D -')
      )}
    </div>
  )
}

/** Scrolls once to a match, and leaves what comes before it in sight. That is the top of this list. */
function OpenAt({ match }: { match: number | undefined }) {
  const mark = useRef<HTMLSpanElement>(null)
  const isDone = useRef(false)
  const show = () => {
    const scroller = mark.current?.closest('[data-scroller]')
    const row = scroller?.querySelector(`[data-match="${match}"]`)
    if (!scroller || !row) return
    isDone.current = true
    const distance = row.getBoundingClientRect().top - scroller.getBoundingClientRect().top
    scroller.scrollTop += distance - scroller.clientHeight * 0.4
  }
  useLayoutEffect(() => {
    if (!isDone.current) show()
  }, [match])
  // At once: older matches may arrive, which would end a slide halfway.
  useGoToTop(show)
  return <span ref={mark} data-own-top hidden />
}
