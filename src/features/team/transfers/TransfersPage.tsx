import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { refreshTeam } from '../../../data/team'
import { teamTransfers } from '../../../data/transfers'
import { text } from '../../../l10n/text'
import { Loaded } from '../../../ui/Loaded'
import { NoDataView } from '../../../ui/NoDataView'
import { PageHeader } from '../../../ui/page/PageHeader'
import { Scroller } from '../../../ui/page/Scroller'
import { SwipeTabs } from '../../../ui/page/SwipeTabs'
import { TransferList } from './TransferList'
import styles from './transferTabs.module.css'

/** All who came to a team and all who left it. */
export default function TransfersPage({ id }: { id: number }) {
  const query = useQuery(teamTransfers(id))
  const [selected, select] = useState(0)
  const tab = (key: 'transfersIn' | 'transfersOut', label: string) => ({
    key,
    label,
    content: (
      <Scroller onRefresh={() => refreshTeam(id)}>
        <Loaded query={query}>
          {({ [key]: transfers }) =>
            transfers.length ? <TransferList transfers={transfers} /> : <NoDataView />
          }
        </Loaded>
      </Scroller>
    ),
  })
  return (
    <>
      <PageHeader title={text('Transfers Player')} />
      <div className={`${styles.page} ${styles.tabs}`}>
        <SwipeTabs
          name={text('Transfers Player')}
          selected={selected}
          onSelect={select}
          tabs={[tab('transfersIn', text('arrivals')), tab('transfersOut', text('departures'))]}
        />
      </div>
    </>
  )
}
