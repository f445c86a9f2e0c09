import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { refreshTeam, teamDetails } from '#/data/team'
import { teamTransfers } from '#/data/transfers'
import { text } from '#/l10n/text'
import { namePage } from '#/navigation/navigation'
import { usePageTab } from '#/navigation/pageTab'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { PageHeader } from '#/ui/page/PageHeader'
import { Scroller } from '#/ui/page/Scroller'
import { SwipeTabs } from '#/ui/page/SwipeTabs'
import { TransferList } from './TransferList'
import styles from './transferTabs.module.css'

/** All who came to a team and all who left it. */
export default function TransfersPage({ id }: { id: number }) {
  const query = useQuery(teamTransfers(id))
  const { data: team } = useQuery(teamDetails(id))
  const name = team?.name ?? ''
  useEffect(() => namePage({ page: 'transfers', id, name }), [id, name])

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
  const tabs = [tab('transfersIn', text('arrivals')), tab('transfersOut', text('departures'))]
  const [selected, select] = usePageTab(tabs.length)
  return (
    <>
      <PageHeader title={text('Transfers Player')} />
      <div className={`${styles.page} ${styles.tabs}`}>
        <SwipeTabs
          name={text('Transfers Player')}
          selected={selected}
          onSelect={select}
          tabs={tabs}
        />
      </div>
    </>
  )
}
