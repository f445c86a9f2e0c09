import { Fragment } from 'react'
import { IncidentIcon } from './IncidentIcon'
import styles from './IncidentSummary.module.css'
import { minuteText, pictureOf, type SummaryLine, summaryOf } from './incidentTexts'
import type { ToldIncident } from './useNews'

/** Who scored and who was sent off, the home team on the left. */
export function IncidentSummary({ incidents }: { incidents: readonly ToldIncident[] }) {
  const home = summaryOf(incidents, 'home')
  const away = summaryOf(incidents, 'away')
  return (
    <>
      <Both kind="goal" home={home.scorers} away={away.scorers} />
      <Both kind="redCard" home={home.sentOff} away={away.sentOff} />
    </>
  )
}

interface BothProps {
  kind: 'goal' | 'redCard'
  home: SummaryLine<ToldIncident>[]
  away: SummaryLine<ToldIncident>[]
}

function Both({ kind, home, away }: BothProps) {
  if (!home.length && !away.length) return null
  return (
    <div className={styles.both}>
      <Lines lines={home} />
      <IncidentIcon kind={kind} size={16} />
      <Lines lines={away} />
    </div>
  )
}

const Lines = ({ lines }: { lines: SummaryLine<ToldIncident>[] }) => (
  <ul>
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
