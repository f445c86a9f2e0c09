import { useQuery } from '@tanstack/react-query'
import { incidents } from '#/data/incidents'
import type { Event } from '#/data/records/event'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
import { BestPlayers } from './BestPlayers'
import { IncidentRow, UnknownIncident } from './IncidentRow'
import { IncidentSummary } from './IncidentSummary'
import styles from './IncidentsCard.module.css'
import { useNewIncidents } from './newIncidents'

/** The room that the scorers and the players sent off will need, going by their numbers. */
function summaryHeight({ homeScore, awayScore, homeRedCards, awayRedCards }: Event): number {
  const goals = Math.max(homeScore?.display ?? 0, awayScore?.display ?? 0)
  const redCards = Math.max(homeRedCards ?? 0, awayRedCards ?? 0)
  return [goals, redCards].reduce((height, lines) => height + (lines && 12 + 20 * lines), 0)
}

interface IncidentsCardProps {
  event: Event
  /** It has only just begun: there will be little to tell. */
  isYoung: boolean
}

/** What happened: scorers and players sent off, the best players, and everything in its order. */
export function IncidentsCard({ event, isYoung }: IncidentsCardProps) {
  const { data, isFetched } = useQuery(incidents(event))
  const told = useNewIncidents(data)
  return (
    <Card className={styles.card}>
      {!isFetched && <div style={{ height: summaryHeight(event) }} />}
      <Guard>{told && <IncidentSummary event={event} incidents={told} />}</Guard>
      <Guard>
        <BestPlayers event={event} />
      </Guard>
      {told?.map((incident) => (
        <Guard key={incident.key} fallback={<UnknownIncident />}>
          <IncidentRow event={event} incident={incident} />
        </Guard>
      ))}
      {!isFetched && !isYoung && (
        <div className={styles.loading}>
          <BallLoadingView />
        </div>
      )}
    </Card>
  )
}
