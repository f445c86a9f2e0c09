import { IconX } from '@tabler/icons-react'
import { isOfHome } from '#/data/incidents'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import type { IncidentPicture } from '#/ui/match/incidentPictures'
import { ManagerPhoto, PlayerPhoto } from '#/ui/Picture'
import { IncidentIcon } from './IncidentIcon'
import styles from './IncidentRow.module.css'
import { addedMinutesText, linesOf, pictureOf, scoreText, timeText } from './incidentTexts'
import type { ToldIncident } from './newIncidents'

interface IncidentRowProps {
  event: Event
  incident: ToldIncident
}

/** One thing that happened. What a team did stands on its side, what concerns both in the middle. */
export function IncidentRow({ event, incident }: IncidentRowProps) {
  const kind = pictureOf(incident)
  if (kind) return <Deed event={event} incident={incident} kind={kind} />
  switch (incident.incidentType) {
    case 'injuryTime':
      return (
        <p className={styles.chip} dir="ltr">
          {addedMinutesText(incident)}
        </p>
      )
    case 'period':
      return <Period incident={incident} />
    default:
      return <UnknownIncident />
  }
}

/** Stands for what can't be told. */
export const UnknownIncident = () => <hr className={styles.bar} />

function Period({ incident }: { incident: ToldIncident }) {
  const { text: period, time, isLive } = incident
  return (
    <p className={`${styles.chip} ${styles.period} ${isLive ? styles.live : ''}`}>
      <bdi>{translated(period)}</bdi>
      {`  ${scoreText(incident)}`}
      {!isLive && time !== null && time <= 120 && (
        <small>{text('min: %1$s').replace('%1$s', `${time}`)}</small>
      )}
    </p>
  )
}

function Deed({ event, incident, kind }: IncidentRowProps & { kind: IncidentPicture }) {
  const { incidentType, player, playerIn, manager, isNew } = incident
  const [name, note] = linesOf(incident)
  const isHome = isOfHome(incident)
  const countsGoals = incidentType === 'goal' || incidentType === 'penaltyShootout'
  return (
    <div className={`${styles.deed} ${isHome ? '' : styles.away} ${isNew ? styles.new : ''}`}>
      <span className="visually-hidden">
        {translated((isHome ? event.homeTeam : event.awayTeam)?.name)}
      </span>
      <span className={styles.when}>
        <IncidentIcon kind={kind} size={18} />
        <bdi>{timeText(incident)}</bdi>
      </span>
      {manager && !player ? (
        <ManagerPhoto id={manager.id} size={32} />
      ) : (
        <PlayerPhoto id={(playerIn ?? player)?.id} size={32} />
      )}
      {countsGoals && <strong className={styles.score}>{scoreText(incident)}</strong>}
      <span className={styles.texts}>
        <span className={styles.name}>{name}</span>
        {note && (
          <span
            className={`${styles.note} ${incidentType === 'inGamePenalty' ? styles.missed : ''}`}
          >
            {incidentType === 'inGamePenalty' && <IconX size={13} aria-hidden />} {note}
          </span>
        )}
      </span>
    </div>
  )
}
