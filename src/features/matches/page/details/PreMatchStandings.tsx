import { pregameForm, type TeamForm } from '#/data/pregameForm'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { OptionalCard } from '#/ui/OptionalCard'
import { TeamCrest } from '#/ui/Picture'
import { ratingColours } from '#/ui/ratingColours'
import { type Counted, resultLetter } from '#/ui/standings/resultLetter'
import styles from './PreMatchStandings.module.css'

const formColours: Record<string, string> = { w: 'var(--win-letter)', l: 'var(--loss-letter)' }
const shownResults = 5

const columns: Record<string, Counted> = { w: 'wins', d: 'draws', l: 'losses' }

/** A result as the reader's tables write it; in Spanish they say "PG", for matches won. */
function letterOf(result: string): string {
  const column = columns[result.toLowerCase()]
  return column ? resultLetter(column).replace(/^P\B/, '') : result
}

const placeOf = ({ position }: TeamForm) => position ?? Number.POSITIVE_INFINITY

/** How both teams come into the match, the better placed one first. */
export const PreMatchStandings = ({ event }: { event: Event }) => (
  <OptionalCard query={pregameForm(event)} title={text('pre_match_standings')} height="94px">
    {({ homeTeam, awayTeam }) => {
      const home = <TeamRow key="home" id={event.homeTeam?.id} team={homeTeam} />
      const away = <TeamRow key="away" id={event.awayTeam?.id} team={awayTeam} />
      return (
        <>
          <div className={styles.head}>
            <span>#</span>
            <span>{text('points_short')}</span>
          </div>
          {placeOf(homeTeam) < placeOf(awayTeam) ? [home, away] : [away, home]}
        </>
      )
    }}
  </OptionalCard>
)

function TeamRow({ id, team }: { id: number | undefined; team: TeamForm }) {
  const { position, form, avgRating, value } = team
  return (
    <div className={styles.team}>
      <span className={styles.place}>{position ?? '-'}</span>
      <TeamCrest id={id} size={24} />
      <span className={styles.form}>
        {form.slice(0, shownResults).map((result, index) => (
          <span key={index} style={{ background: formColours[result.toLowerCase()] }}>
            {letterOf(result)}
          </span>
        ))}
      </span>
      <span className={styles.rating} style={ratingColours(avgRating?.replaceAll(',', ''))}>
        {translated(avgRating)}
      </span>
      <span className={styles.points}>{value ?? '-'}</span>
    </div>
  )
}
