import { memo } from 'react'
import { type Event, phaseOf } from '#/data/records/event'
import { lastAnswer } from '#/data/request'
import { type Text, text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { useClock } from '../clock'
import { TeamCrest } from '../Picture'
import { liveMinuteText, toldTime } from './liveClock'
import { MatchLink } from './MatchLink'
import styles from './MatchRow.module.css'
import { roundText, startText } from './matchTexts'
import { Score } from './Score'

/** One match in a list: when or how far, both teams, the score. A tap opens the match. */
export const MatchRow = memo(function MatchRow({ event }: { event: Event }) {
  return (
    <MatchLink event={event} className={styles.row}>
      <TimeOrStatus event={event} />
      <span className={styles.teams}>
        <TeamCell team={event.homeTeam} redCards={event.homeRedCards} />
        <Score event={event} />
        <TeamCell team={event.awayTeam} redCards={event.awayRedCards} />
      </span>
      <StatusBadge type={event.status?.type} />
    </MatchLink>
  )
})

function TimeOrStatus({ event }: { event: Event }) {
  switch (event.status?.type) {
    case 'notstarted':
      return <span className={`${styles.when} ${styles.kickOff}`}>{startText(event, 'HH:mm')}</span>
    case 'inprogress':
      return <LiveMinute event={event} />
    case 'postponed':
      return <span className={`${styles.when} ${styles.kickOff}`}>{text('postponed')}</span>
    case 'finished':
    case 'canceled':
      return <span className={`${styles.when} ${styles.round}`}>{roundText(event)}</span>
    default:
      return phaseOf(event) ? (
        <span className={`${styles.when} ${styles.kickOff}`}>
          {translated(event.status?.description)}
        </span>
      ) : (
        <span className={styles.when} />
      )
  }
}

function LiveMinute({ event }: { event: Event }) {
  const minute = useClock((now) => liveMinuteText(event, toldTime(now, lastAnswer)))
  return (
    <span className={`${styles.when} ${styles.minute}`} dir="ltr">
      {minute}
    </span>
  )
}

interface TeamCellProps {
  team: Event['homeTeam']
  redCards: number | null
}

function TeamCell({ team, redCards }: TeamCellProps) {
  return (
    <span className={styles.team}>
      <span className={styles.name} dir="auto">
        {translated(team?.name)}
      </span>
      {!!redCards && (
        <span
          className={styles.redCards}
          role="img"
          aria-label={`${redCards} ${text('red_cards')}`}
        >
          {redCards}
        </span>
      )}
      <TeamCrest id={team?.id} size={24} />
    </span>
  )
}

const badges: Record<string, Text> = {
  inprogress: 'LIVE',
  finished: 'FIN',
  canceled: 'CANCEL',
}

function StatusBadge({ type }: { type: string | null | undefined }) {
  const label = badges[type ?? '']
  return label && <span className={`${styles.badge} ${styles[type ?? '']}`}>{text(label)}</span>
}
