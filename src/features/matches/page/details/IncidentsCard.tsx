import { useQuery } from '@tanstack/react-query'
import { incidents } from '../../../../data/incidents'
import type { Event } from '../../../../data/records/event'
import { BallLoadingView } from '../../../../ui/BallLoadingView'
import { Card } from '../../../../ui/Card'
import { Guard } from '../../../../ui/Guard'
import { BestPlayers } from './BestPlayers'
import { IncidentRow } from './IncidentRow'
import { IncidentSummary } from './IncidentSummary'
import styles from './IncidentsCard.module.css'
import { useNews } from './useNews'

/** What happened: scorers and players sent off, the best players, and everything in its order. */
export function IncidentsCard({ event }: { event: Event }) {
  const { data, isFetched } = useQuery(incidents(event))
  const told = useNews(data)
  return (
    <Card className={styles.card}>
      <Guard>{told && <IncidentSummary incidents={told} />}</Guard>
      <Guard>
        <BestPlayers event={event} />
      </Guard>
      {told?.map((incident) => (
        <Guard key={incident.key} fallback={<hr className={styles.bar} />}>
          <IncidentRow incident={incident} />
        </Guard>
      ))}
      {!isFetched && (
        <div className={styles.loading}>
          <BallLoadingView />
        </div>
      )}
    </Card>
  )
}
