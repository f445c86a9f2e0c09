import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
import { eventQuery } from '../../../data/event'
import { queryClient } from '../../../data/queryClient'
import { type Event, hasBegun } from '../../../data/records/event'
import { text } from '../../../l10n/text'
import { BallLoadingView } from '../../../ui/BallLoadingView'
import { ErrorRetryView } from '../../../ui/ErrorRetryView'
import { Loaded } from '../../../ui/Loaded'
import { PageHeader } from '../../../ui/PageHeader'
import { Scroller } from '../../../ui/Scroller'
import { SwipeTabs } from '../../../ui/SwipeTabs'
import { MatchDetails } from './details/MatchDetails'
import { HeadToHead } from './headToHead/HeadToHead'
import { MatchLineups } from './lineups/MatchLineups'
import { MatchHeader } from './MatchHeader'
import styles from './MatchPage.module.css'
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
  const [selected, setSelected] = useState(0)
  const refresh = useCallback(
    () =>
      Promise.all(
        [['event', event.id], ['standings']].map((queryKey) =>
          queryClient.invalidateQueries({ queryKey }),
        ),
      ),
    [event.id],
  )

  // Kick-off and the final whistle change more than the event itself.
  const type = event.status?.type
  const lastType = useRef(type)
  useEffect(() => {
    if (type !== lastType.current) refresh()
    lastType.current = type
  }, [type, refresh])

  const contents = [
    { key: 'details', label: text('details'), Content: MatchDetails },
    { key: 'lineups', label: text('lineups'), Content: MatchLineups },
    { key: 'standings', label: text('standings'), Content: MatchStandings },
    hasBegun(event)
      ? { key: 'more', label: text('statistics'), Content: MatchStatistics }
      : { key: 'more', label: text('head_2_head'), Content: HeadToHead },
  ]
  return (
    <div className={styles.page}>
      <SwipeTabs
        header={<MatchHeader event={event} />}
        name={`${event.homeTeam?.name ?? '-'} - ${event.awayTeam?.name ?? '-'}`}
        selected={selected}
        onSelect={setSelected}
        tabs={contents.map(({ key, label, Content }) => ({
          key,
          label,
          content: (
            <Scroller onRefresh={refresh}>
              <Content event={event} />
            </Scroller>
          ),
        }))}
      />
    </div>
  )
}
