import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { matchStatistics, type StatisticsPeriod } from '#/data/matchStatistics'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { SwipeTabs } from '#/ui/page/SwipeTabs'
import styles from './MatchStatistics.module.css'
import { PeriodStatistics } from './PeriodStatistics'

/** The figures of a match that runs or is over. */
export function MatchStatistics({ event }: { event: Event }) {
  const query = useQuery(matchStatistics(event))
  return (
    <Loaded
      query={query}
      loading={query.isFetched ? <NoDataView /> : undefined}
      error={() => <NoDataView />}
    >
      {(periods) => (periods.length ? <Periods periods={periods} /> : <NoDataView />)}
    </Loaded>
  )
}

function Periods({ periods }: { periods: readonly StatisticsPeriod[] }) {
  const [selected, setSelected] = useState(0)
  return (
    <div className={styles.periods}>
      <SwipeTabs
        name={text('Period')}
        selected={selected}
        onSelect={setSelected}
        tabs={periods.map(({ period, groups }) => ({
          key: period ?? '-',
          label: translated(period).toUpperCase(),
          content: <PeriodStatistics groups={groups} />,
        }))}
      />
    </div>
  )
}
