import { playerTransfers, type Transfer } from '#/data/transfers'
import { formatDay } from '#/l10n/format'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Guard } from '#/ui/Guard'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { TeamCrest } from '#/ui/Picture'
import { transferFeeText } from '#/ui/personTexts'
import styles from './CareerHistory.module.css'

/** From club to club, the latest move first. */
export const CareerHistory = ({ id }: { id: number }) => (
  <OptionalCard query={playerTransfers(id)} title={text('career_history')} className={styles.card}>
    {(transfers) =>
      !!transfers.length &&
      transfers.map((transfer, index) => (
        <Guard key={index}>
          <Move transfer={transfer} />
        </Guard>
      ))
    }
  </OptionalCard>
)

/** So the service calls the time between two clubs, which has no page. */
const noTeam = 'No team'

function Move({ transfer }: { transfer: Transfer }) {
  const { transferTo: club, toTeamName, fromTeamName, transferFeeDescription } = transfer
  return (
    <PageLink
      page="team"
      id={club?.name === noTeam ? null : club?.id}
      name={club?.name}
      className={styles.move}
    >
      <TeamCrest id={club?.id} size={36} />
      <span className={styles.to}>
        {translated(toTeamName)}
        <small>
          {text('Contract: ')}
          {formatDay(transfer.transferDateTimestamp, 'MMM dd, yyyy')}
        </small>
      </span>
      <span className={styles.fee}>
        {transferFeeText(transferFeeDescription)}
        <small>{translated(fromTeamName)}</small>
      </span>
    </PageLink>
  )
}
