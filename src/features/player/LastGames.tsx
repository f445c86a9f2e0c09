import type { playerMatches } from '#/data/player'
import { type Event, phaseOf } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { useClock } from '#/ui/clock'
import { Guard } from '#/ui/Guard'
import { MatchLink } from '#/ui/match/MatchLink'
import { relativeDayText, startText } from '#/ui/match/matchTexts'
import { ScoreText } from '#/ui/match/ScoreText'
import { OptionalCard } from '#/ui/OptionalCard'
import { CompetitionLogo, TeamCrest } from '#/ui/Picture'
import { RatingBadge } from '#/ui/RatingBadge'
import { Strip } from '#/ui/Strip'
import styles from './LastGames.module.css'
import { PlayerMarks } from './PlayerMarks'

interface LastGamesProps {
  /** A player's matches, the newest first. */
  query: ReturnType<typeof playerMatches>
}

const shown = 12

/** A player's last matches side by side, each with his rating. */
export const LastGames = ({ query }: LastGamesProps) => (
  <OptionalCard
    query={query}
    title={text('last_games')}
    height="var(--tile)"
    className={styles.card}
  >
    {(events) =>
      !!events.length && (
        <Strip bare className={styles.strip}>
          {events.slice(0, shown).map((event) => (
            <Guard key={event.id}>
              <LastGame event={event} />
            </Guard>
          ))}
        </Strip>
      )
    }
  </OptionalCard>
)

function LastGame({ event }: { event: Event }) {
  const { homeTeam, awayTeam, tournament } = event
  const day = useClock((now) => relativeDayText(event, now))
  const phase = phaseOf(event)
  const isComing = phase === 'coming'
  return (
    <MatchLink event={event} className={styles.game}>
      <span className={`${styles.status} ${isComing ? styles.coming : ''}`} />
      <span className={styles.teams}>
        <TeamCrest id={homeTeam?.id} size={24} alt={translated(homeTeam?.name)} />
        <TeamCrest id={awayTeam?.id} size={24} alt={translated(awayTeam?.name)} />
      </span>
      {isComing && (
        <span className={styles.kickOff}>
          {startText(event, 'HH:mm')}
          <small>{day}</small>
        </span>
      )}
      {phase === 'over' && (
        <span className={styles.score}>
          <ScoreText event={event} />
        </span>
      )}
      <span className={styles.date}>{startText(event, 'dd MMM. yyyy')}</span>
      <CompetitionLogo id={tournament?.uniqueTournament?.id} size={24} />
      <span className={styles.player}>
        {!isComing && <PlayerMarks statistics={event.playerStatistics} />}
        <RatingBadge rating={event.points} missing="n/a" className={styles.rating} />
      </span>
    </MatchLink>
  )
}
