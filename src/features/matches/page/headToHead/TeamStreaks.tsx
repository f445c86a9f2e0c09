import { useQuery } from '@tanstack/react-query'
import type { Event } from '#/data/records/event'
import type { EventTeam } from '#/data/records/team'
import { type Streak, teamStreaks } from '#/data/teamStreaks'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
import { OptionalPart } from '#/ui/OptionalPart'
import { TeamCrest } from '#/ui/Picture'
import styles from './TeamStreaks.module.css'

/** What the two teams have done many times in a row. */
export const TeamStreaks = ({ event }: { event: Event }) => (
  <OptionalPart
    query={useQuery(teamStreaks(event))}
    placeholder={<Card className={styles.waiting}>{null}</Card>}
  >
    {({ general, head2head }) => (
      <>
        <StreakList title={text('team_streaks')} streaks={general} event={event} />
        <StreakList title={text('Head 2 Head Streaks')} streaks={head2head} event={event} />
      </>
    )}
  </OptionalPart>
)

interface StreakListProps {
  title: string
  streaks: readonly Streak[]
  event: Event
}

function StreakList({ title, streaks, event }: StreakListProps) {
  if (!streaks.length) return null
  return (
    <Guard>
      <Card className={styles.streaks}>
        <h2 className={styles.title}>{title}</h2>
        <ul>
          {streaks.map(({ name, value, team }) => (
            <li key={`${team} ${name}`} className={styles.streak}>
              {team !== 'away' && <Owner team={event.homeTeam} />}
              {team !== 'home' && <Owner team={event.awayTeam} />}
              <span className={styles.name}>{translated(name)}</span>
              <b className={styles.value}>{value ?? '-'}</b>
            </li>
          ))}
        </ul>
      </Card>
    </Guard>
  )
}

const Owner = ({ team }: { team: EventTeam | null }) => (
  <>
    <TeamCrest id={team?.id} size={24} />
    <span className="visually-hidden">{translated(team?.name)}</span>
  </>
)
