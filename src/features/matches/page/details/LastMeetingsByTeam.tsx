import { type UseQueryResult, useQuery } from '@tanstack/react-query'
import type { Event } from '../../../../data/records/event'
import { teamLastEvents } from '../../../../data/teamLastEvents'
import { Card } from '../../../../ui/Card'
import { Guard } from '../../../../ui/Guard'
import { eventScoreText } from '../../../../ui/match/matchTexts'
import { openMatchPage } from '../../../../ui/match/openMatchPage'
import { OptionalPart } from '../../../../ui/OptionalPart'
import { TeamCrest } from '../../../../ui/Picture'
import styles from './LastMeetingsByTeam.module.css'

const shownMatches = 6

type Matches = UseQueryResult<readonly Event[]>

const isAbsent = ({ data, isFetched, isFetching }: Matches) =>
  data === undefined && (isFetched || !isFetching)

/** The last matches of both teams, the newest on top. */
export function LastMeetingsByTeam({ event }: { event: Event }) {
  const home = useQuery(teamLastEvents(event, 'homeTeam'))
  const away = useQuery(teamLastEvents(event, 'awayTeam'))
  if (isAbsent(home) && isAbsent(away)) return null
  return (
    <Card title="LAST MEETINGS BY TEAM">
      <div className={styles.columns}>
        <Column matches={home} teamId={event.homeTeam?.id} />
        <Column matches={away} teamId={event.awayTeam?.id} />
      </div>
    </Card>
  )
}

function Column({ matches, teamId }: { matches: Matches; teamId: number | undefined }) {
  return (
    <div className={styles.column}>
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

/** What the match was for the team; also names the pill's colour. */
function outcomeFor(teamId: number | undefined, { winnerCode, homeTeam, awayTeam }: Event) {
  if (winnerCode !== 1 && winnerCode !== 2) return 'undecided'
  const [winner, loser] = winnerCode === 1 ? [homeTeam, awayTeam] : [awayTeam, homeTeam]
  if (winner?.id === teamId) return 'won'
  return loser?.id === teamId ? 'lost' : 'strange'
}

function MatchResult({ event, teamId }: { event: Event; teamId: number | undefined }) {
  const { homeTeam, awayTeam } = event
  const score = eventScoreText(event)
  return (
    <button
      type="button"
      className={`${styles.match} ${styles[outcomeFor(teamId, event)]}`}
      aria-label={`${homeTeam?.name ?? '-'} ${score} ${awayTeam?.name ?? '-'}`}
      onClick={() => openMatchPage(event)}
    >
      <TeamCrest id={homeTeam?.id} size={22} />
      <span className={styles.score}>{score}</span>
      <TeamCrest id={awayTeam?.id} size={22} />
    </button>
  )
}
