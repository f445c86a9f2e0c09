import { type Event, hasBegun, isLive } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { useClock } from '#/ui/clock'
import { matchName, relativeDayText, startText } from '#/ui/match/matchTexts'
import { ScoreText } from '#/ui/match/ScoreText'
import { PageLink } from '#/ui/PageLink'
import { TeamCrest } from '#/ui/Picture'
import { BackButton } from '#/ui/page/PageHeader'
import { LiveClock } from './LiveClock'
import styles from './MatchHeader.module.css'

/** Both teams and how it stands between them. It shrinks as the page below it scrolls. */
export function MatchHeader({ event }: { event: Event }) {
  return (
    <header className={styles.header}>
      <h1 className="visually-hidden">{matchName(event)}</h1>
      <div className={styles.back}>
        <BackButton />
      </div>
      <div className={styles.teams}>
        <Team team={event.homeTeam} />
        <div className={styles.middle}>
          <Middle event={event} />
        </div>
        <Team team={event.awayTeam} />
      </div>
      {isLive(event) && <LiveClock event={event} />}
    </header>
  )
}

function Team({ team }: { team: Event['homeTeam'] }) {
  return (
    <PageLink page="team" id={team?.id} name={team?.name} className={styles.team}>
      <span className={styles.crest}>
        <TeamCrest id={team?.id} size={40} />
      </span>
      <span className={styles.name} dir="auto">
        {translated(team?.shortName)}
      </span>
    </PageLink>
  )
}

function Middle({ event }: { event: Event }) {
  const day = useClock((now) => relativeDayText(event, now))
  switch (event.status?.type) {
    case 'notstarted':
      return (
        <>
          <span className={styles.kickOff}>{startText(event, 'HH:mm')}</span>
          <span className={styles.day}>{day}</span>
        </>
      )
    case 'inprogress':
      return (
        <>
          <ScoreLine event={event} />
          <span className={styles.live}>{text('LIVE')}</span>
        </>
      )
    case 'finished':
      return (
        <>
          <ScoreLine event={event} />
          <span className={styles.finished}>{text('finished')}</span>
        </>
      )
    default:
      return (
        <>
          {hasBegun(event) ? (
            <ScoreLine event={event} />
          ) : (
            <span className={styles.kickOff}>{startText(event, 'HH:mm')}</span>
          )}
          <span className={styles.finished}>{translated(event.status?.description)}</span>
        </>
      )
  }
}

const ScoreLine = ({ event }: { event: Event }) => (
  <span className={styles.score} role="status">
    <ScoreText event={event} />
  </span>
)
