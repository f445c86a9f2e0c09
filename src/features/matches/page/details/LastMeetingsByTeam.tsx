import { type UseQueryResult, useQuery } from '@tanstack/react-query'
import type { Event } from '#/data/records/event'
import { teamLastEvents } from '#/data/teamLastEvents'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
import { MatchLink } from '#/ui/match/MatchLink'
import { outcomeColour, outcomeFor } from '#/ui/match/outcome'
import { ScoreText } from '#/ui/match/ScoreText'
import { isAbsent, OptionalPart } from '#/ui/OptionalPart'
import { TeamCrest } from '#/ui/Picture'
import styles from './LastMeetingsByTeam.module.css'

const shownMatches = 6

type Matches = UseQueryResult<readonly Event[]>

/** The last matches of both teams, the newest on top. */
export function LastMeetingsByTeam({ event }: { event: Event }) {
  const home = useQuery(teamLastEvents(event, 'homeTeam'))
  const away = useQuery(teamLastEvents(event, 'awayTeam'))
  if (isAbsent(home) && isAbsent(away)) return null
  return (
    <Card title={text('LAST MEETINGS BY TEAM')}>
      <div className={styles.columns}>
        <Column matches={home} teamId={event.homeTeam?.id} />
        <Column matches={away} teamId={event.awayTeam?.id} />
      </div>
    </Card>
  )
}

function Column({ matches, teamId }: { matches: Matches; teamId: number | undefined }) {
  return (
    <div>
      <OptionalPart query={matches} placeholder={null}>
        {(events) =>
          events
            .slice(-shownMatches)
            .reverse()
            .map((event) => (
              <Guard key={event.id}>
                <MatchResult event={event} teamId={teamId} />
              </Guard>
            ))
        }
      </OptionalPart>
    </div>
  )
}

function MatchResult({ event, teamId }: { event: Event; teamId: number | undefined }) {
  const { homeTeam, awayTeam } = event
  return (
    <MatchLink event={event} className={styles.match}>
      <TeamCrest id={homeTeam?.id} size={22} alt={translated(homeTeam?.name)} />
      <span className={`${styles.score} ${outcomeColour(outcomeFor(teamId, event))}`}>
        <ScoreText event={event} />
      </span>
      <TeamCrest id={awayTeam?.id} size={22} alt={translated(awayTeam?.name)} />
    </MatchLink>
  )
}
