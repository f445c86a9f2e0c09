import { Fragment } from 'react'
import type { Event } from '#/data/records/event'
import { translated } from '#/l10n/translated'
import { IncidentIcon } from './IncidentIcon'
import styles from './IncidentSummary.module.css'
import { minuteText, pictureOf, type SummaryLine, summaryOf } from './incidentTexts'
import type { ToldIncident } from './newIncidents'

interface IncidentSummaryProps {
  event: Event
  incidents: readonly ToldIncident[]
}

/** Who scored and who was sent off, the home team on the left. */
export function IncidentSummary({ event, incidents }: IncidentSummaryProps) {
  const home = summaryOf(incidents, 'home')
  const away = summaryOf(incidents, 'away')
  return (
    <>
      <Both event={event} kind="goal" home={home.scorers} away={away.scorers} />
      <Both event={event} kind="redCard" home={home.sentOff} away={away.sentOff} />
    </>
  )
}

interface BothProps {
  event: Event
  kind: 'goal' | 'redCard'
  home: SummaryLine<ToldIncident>[]
  away: SummaryLine<ToldIncident>[]
}

function Both({ event, kind, home, away }: BothProps) {
  if (!home.length && !away.length) return null
  return (
    <div className={styles.both}>
      <Lines team={event.homeTeam} lines={home} />
      <IncidentIcon kind={kind} size={16} />
      <Lines team={event.awayTeam} lines={away} />
    </div>
  )
}

interface LinesProps {
  team: Event['homeTeam']
  lines: SummaryLine<ToldIncident>[]
}

const Lines = ({ team, lines }: LinesProps) => (
  <ul aria-label={translated(team?.name)}>
    {lines.map(({ name, incidents }) => (
      <li key={incidents[0].key}>
        {name}{' '}
        {incidents.map((incident, index) => (
          <Fragment key={incident.key}>
            {index > 0 && ', '}
            <Minute incident={incident} />
          </Fragment>
        ))}
      </li>
    ))}
  </ul>
)

function Minute({ incident }: { incident: ToldIncident }) {
  const picture = pictureOf(incident)
  const isSpecial = picture === 'penaltyScored' || picture === 'ownGoal'
  return (
    <span className={`${styles.minute} ${incident.isNew ? styles.new : ''}`}>
      <bdi>{minuteText(incident)}</bdi>
      {isSpecial && <IncidentIcon kind={picture} size={13} />}
    </span>
  )
}
