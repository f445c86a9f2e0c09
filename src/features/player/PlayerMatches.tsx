import { useQuery } from '@tanstack/react-query'
import { playerMatches } from '#/data/player'
import type { Event } from '#/data/records/event'
import { translated } from '#/l10n/translated'
import { Guard } from '#/ui/Guard'
import { Loaded } from '#/ui/Loaded'
import { MatchLink } from '#/ui/match/MatchLink'
import { goalsOf, startText } from '#/ui/match/matchTexts'
import { byTournament, GroupHeader } from '#/ui/match/TournamentGroup'
import { NoDataView } from '#/ui/NoDataView'
import { TeamCrest } from '#/ui/Picture'
import { RatingBadge } from '#/ui/RatingBadge'
import { PlayerMarks } from './PlayerMarks'
import styles from './PlayerMatches.module.css'

/** A player's last matches under the names of their competitions. */
export const PlayerMatches = ({ id }: { id: number }) => (
  <Loaded query={useQuery(playerMatches(id))}>
    {(matches) => {
      if (!matches.length) return <NoDataView />
      return [...byTournament(matches)].map(([key, events]) => (
        <section key={key} className={styles.group}>
          <GroupHeader tournament={events[0]?.tournament ?? null} />
          {events.map((event) => (
            <Guard key={event.id}>
              <PlayerMatchRow event={event} />
            </Guard>
          ))}
        </section>
      ))
    }}
  </Loaded>
)

/** How a match ended, what the player did in it and how well he played. */
function PlayerMatchRow({ event }: { event: Event }) {
  return (
    <MatchLink event={event} className={styles.row}>
      <span className={styles.when}>
        {startText(event, 'dd/MM/yy')}
        <small>{translated(event.status?.description)}</small>
      </span>
      <span className={styles.sides}>
        <Side event={event} side="home" />
        <Side event={event} side="away" />
      </span>
      <span className={styles.rating}>
        <RatingBadge rating={event.points} missing="n/a" />
      </span>
    </MatchLink>
  )
}

interface SideProps {
  event: Event
  side: 'home' | 'away'
}

function Side({ event, side }: SideProps) {
  const team = event[`${side}Team`]
  const penalties = event[`${side}Score`]?.penalties
  return (
    <span className={styles.side}>
      <TeamCrest id={team?.id} size={14} />
      <span className={styles.name}>{translated(team?.name)}</span>
      {team && team.id === event.playerTeam && <PlayerMarks statistics={event.playerStatistics} />}
      <span className={styles.score}>
        {penalties != null && <small>[{penalties}] </small>}
        {goalsOf(event)?.[side] ?? '-'}
      </span>
    </span>
  )
}
