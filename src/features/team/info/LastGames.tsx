import type { Event } from '#/data/records/event'
import { teamPerformance } from '#/data/team'
import { text } from '#/l10n/text'
import { MatchLink } from '#/ui/match/MatchLink'
import { eventScoreText, matchName } from '#/ui/match/matchTexts'
import { outcomeByGoals } from '#/ui/match/outcome'
import { OptionalCard } from '#/ui/OptionalCard'
import { TeamCrest } from '#/ui/Picture'
import styles from './LastGames.module.css'

/** How well a team played of late: a bar for each match, over the opponent and the score. */
export const LastGames = ({ teamId }: { teamId: number }) => (
  <OptionalCard query={teamPerformance(teamId)} title={text('last_games')} height="7.5rem">
    {(events) => {
      const most = Math.max(1, ...events.map(({ points }) => points ?? 0))
      return (
        !!events.length && (
          <ol className={styles.games}>
            {events.map((event) => (
              <li key={event.id}>
                <Game event={event} teamId={teamId} share={(event.points ?? 0) / most} />
              </li>
            ))}
          </ol>
        )
      )
    }}
  </OptionalCard>
)

interface GameProps {
  event: Event
  teamId: number
  /** Of the highest bar. */
  share: number
}

function Game({ event, teamId, share }: GameProps) {
  const { homeTeam, awayTeam } = event
  const opponent = homeTeam?.id === teamId ? awayTeam : homeTeam
  const score = eventScoreText(event)
  return (
    <MatchLink
      event={event}
      className={`${styles.game} ${styles[outcomeByGoals(teamId, event)]}`}
      aria-label={matchName(event, score)}
    >
      <span className={styles.room}>
        <span className={styles.bar} style={{ height: `${Math.max(0, share) * 100}%` }} />
      </span>
      <TeamCrest id={opponent?.id} size={24} />
      <span className={styles.score}>{score}</span>
    </MatchLink>
  )
}
