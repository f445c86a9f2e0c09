import { useState } from 'react'
import { teamTransfers } from '#/data/transfers'
import { text } from '#/l10n/text'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { TransferList } from './TransferList'
import styles from './transferTabs.module.css'

const shown = 3

/** The latest who came to a team, or who left it. */
export function TransfersCard({ teamId, name }: { teamId: number; name: string }) {
  const [kind, setKind] = useState<'transfersIn' | 'transfersOut'>('transfersIn')
  return (
    <OptionalCard query={teamTransfers(teamId)} height="15.5rem" flush>
      {(transfers) =>
        transfers.transfersIn.length + transfers.transfersOut.length > 0 && (
          <div className={styles.tabs}>
            <div role="tablist" aria-label={text('Transfers Player')} className={styles.kinds}>
              {(['transfersIn', 'transfersOut'] as const).map((each) => (
                <button
                  key={each}
                  type="button"
                  role="tab"
                  aria-selected={each === kind}
                  onClick={() => setKind(each)}
                >
                  {text(each === 'transfersIn' ? 'arrivals' : 'departures')}
                </button>
              ))}
            </div>
            <div role="tabpanel" className={styles.latest}>
              <TransferList transfers={transfers[kind].slice(0, shown)} />
            </div>
            <PageLink page="transfers" id={teamId} name={name} className={styles.more}>
              {text('show_more')}
            </PageLink>
          </div>
        )
      }
    </OptionalCard>
  )
}
