import { IconArrowRight } from '@tabler/icons-react'
import type { Transfer } from '#/data/transfers'
import { positionName } from '#/l10n/positionName'
import { translated } from '#/l10n/translated'
import { Guard } from '#/ui/Guard'
import { PageLink } from '#/ui/PageLink'
import { PlayerPhoto, TeamCrest } from '#/ui/Picture'
import { transferFeeText } from '#/ui/personTexts'
import { RoundLogo } from '#/ui/RoundLogo'
import styles from './TransferList.module.css'

/** Who moved, from where to where, and for how much. */
export const TransferList = ({ transfers }: { transfers: readonly Transfer[] }) => (
  <ul>
    {transfers.map((transfer, index) => (
      <Guard key={index}>
        <Row transfer={transfer} />
      </Guard>
    ))}
  </ul>
)

function Row({ transfer }: { transfer: Transfer }) {
  const { player, transferFrom, transferTo, fromTeamName, toTeamName } = transfer
  return (
    <li className={styles.transfer}>
      <PageLink page="player" id={player?.id} name={player?.name} className={styles.row}>
        <RoundLogo size={46}>
          <PlayerPhoto id={player?.id} size={44} />
        </RoundLogo>
        <span className={styles.who}>
          <span className={styles.name}>{player?.shortName ?? player?.name ?? '-'}</span>
          <span className={styles.position}>{positionName(player?.position)}</span>
        </span>
        <span className={styles.move}>
          <span className={styles.clubs}>
            <TeamCrest
              id={transferFrom?.id}
              size={28}
              alt={translated(transferFrom?.name ?? fromTeamName)}
            />
            <IconArrowRight className={styles.arrow} size={20} aria-hidden />
            <TeamCrest
              id={transferTo?.id}
              size={28}
              alt={translated(transferTo?.name ?? toTeamName)}
            />
          </span>
          <bdi className={styles.fee}>{transferFeeText(transfer.transferFeeDescription)}</bdi>
        </span>
      </PageLink>
    </li>
  )
}
