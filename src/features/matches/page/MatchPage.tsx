import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useEffect, useRef } from 'react'
import { eventQuery, refreshMatch } from '#/data/event'
import { type Event, hasBegun } from '#/data/records/event'
import { text } from '#/l10n/text'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { ErrorRetryView } from '#/ui/ErrorRetryView'
import { Loaded } from '#/ui/Loaded'
import { matchName } from '#/ui/match/matchTexts'
import { PageHeader } from '#/ui/page/PageHeader'
import { TabbedPage } from '#/ui/page/TabbedPage'
import { MatchDetails } from './details/MatchDetails'
import { HeadToHead } from './headToHead/HeadToHead'
import { MatchLineups } from './lineups/MatchLineups'
import { MatchHeader } from './MatchHeader'
import { MatchStandings } from './standings/MatchStandings'
import { MatchStatistics } from './statistics/MatchStatistics'

export default function MatchPage({ id, name }: { id: number; name: string }) {
  const underTitle = (view: ReactNode) => (
    <>
      <PageHeader title={name} />
      {view}
    </>
  )
  return (
    <Loaded
      query={useQuery(eventQuery(id))}
      loading={underTitle(<BallLoadingView />)}
      error={(retry) => underTitle(<ErrorRetryView onRetry={retry} />)}
    >
      {(event) => <Match event={event} />}
    </Loaded>
  )
}

/** Everything about one match. Each tab asks for its own things; the newest event serves them all. */
function Match({ event }: { event: Event }) {
  // Kick-off and the final whistle change more than the event itself.
  const type = event.status?.type
  const lastType = useRef(type)
  useEffect(() => {
    if (type !== lastType.current) refreshMatch(event)
    lastType.current = type
  }, [type, event])

  return (
    <TabbedPage
      page="match"
      id={event.id}
      header={<MatchHeader event={event} />}
      name={matchName(event)}
      onRefresh={() => refreshMatch(event)}
      tabs={[
        { key: 'details', label: text('details'), content: <MatchDetails event={event} /> },
        { key: 'lineups', label: text('lineups'), content: <MatchLineups event={event} /> },
        { key: 'standings', label: text('standings'), content: <MatchStandings event={event} /> },
        hasBegun(event)
          ? { key: 'more', label: text('statistics'), content: <MatchStatistics event={event} /> }
          : { key: 'more', label: text('head_2_head'), content: <HeadToHead event={event} /> },
      ]}
    />
  )
}
