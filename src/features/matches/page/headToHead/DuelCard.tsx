import type { ReactNode } from 'react'
import { type Duel, headToHead } from '#/data/headToHead'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { OptionalCard } from '#/ui/OptionalCard'
import styles from './DuelCard.module.css'
import { sideColour } from './sideColour'

interface DuelCardProps {
  event: Event
  /** Whose duel it is. */
  between: 'teamDuel' | 'managerDuel'
  title: string
  /** Each a span that holds what stands for the side, from the outside in. */
  home: ReactNode
  away: ReactNode
}

/** How often each side has won: as a bar, as counts and as shares. It hides when nobody knows. */
export const DuelCard = ({ event, between, title, home, away }: DuelCardProps) => (
  <OptionalCard query={headToHead(event)} height="96px">
    {({ [between]: duel }) => {
      const total = duel ? totalOf(duel) : 0
      return (
        duel &&
        total > 0 && (
          <>
            <div className={styles.head}>
              {home}
              <h2 className={styles.title}>
                {title} ({total})
              </h2>
              {away}
            </div>
            <Outcomes event={event} duel={duel} total={total} />
          </>
        )
      )
    }}
  </OptionalCard>
)

const totalOf = ({ homeWins, draws, awayWins }: Duel) =>
  (homeWins ?? 0) + (draws ?? 0) + (awayWins ?? 0)

function Outcomes({ event, duel, total }: { event: Event; duel: Duel; total: number }) {
  const { homeTeam, awayTeam } = event
  const outcomes = [
    { key: 'home', count: duel.homeWins ?? 0, label: text('win'), team: homeTeam },
    { key: 'draw', count: duel.draws ?? 0, label: text('draw'), team: null },
    { key: 'away', count: duel.awayWins ?? 0, label: text('win'), team: awayTeam },
  ].map((outcome) => ({ ...outcome, colour: sideColour(outcome.team) }))
  return (
    <>
      <div className={styles.bar} aria-hidden>
        {outcomes.map(({ key, count, colour }) => (
          <span key={key} style={{ ...colour, flexGrow: count }} />
        ))}
      </div>
      <ul className={styles.outcomes}>
        {outcomes.map(({ key, count, label, team, colour }) => (
          <li key={key}>
            <span className={styles.count} style={colour}>
              {count}
            </span>
            <span className={styles.meaning}>
              <span className="visually-hidden">{team && translated(team.name)}</span>
              {label}
              <b>{Math.round((count / total) * 100)}%</b>
            </span>
          </li>
        ))}
      </ul>
    </>
  )
}
