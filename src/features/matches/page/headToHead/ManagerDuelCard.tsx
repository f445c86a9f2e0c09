import type { Event } from '#/data/records/event'
import type { EventTeam } from '#/data/records/team'
import { text } from '#/l10n/text'
import { ManagerPhoto } from '#/ui/Picture'
import { DuelCard } from './DuelCard'
import styles from './ManagerDuelCard.module.css'

/** The record of the two managers against each other. */
export const ManagerDuelCard = ({ event }: { event: Event }) => (
  <DuelCard
    event={event}
    between="managerDuel"
    title={text('Manager H2H')}
    home={<Side team={event.homeTeam} />}
    away={<Side team={event.awayTeam} />}
  />
)

const Side = ({ team }: { team: EventTeam | null }) => (
  <span>
    <ManagerPhoto id={team?.manager?.id} size={32} />
    <span className={styles.name}>{team?.manager?.name ?? '-'}</span>
  </span>
)
