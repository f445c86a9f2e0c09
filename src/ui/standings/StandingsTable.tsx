import type { CSSProperties } from 'react'
import type { TeamEvents } from '#/data/records/event'
import type { StandingsRow } from '#/data/records/standings'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Guard } from '../Guard'
import { useLongPress } from '../longPress'
import { showNotice } from '../notice'
import { PageLink } from '../PageLink'
import { TeamCrest } from '../Picture'
import { FormStrip } from './FormStrip'
import { promotionColour, promotionLegend } from './promotions'
import { ResultHead } from './ResultHead'
import styles from './StandingsTable.module.css'

interface StandingsTableProps {
  /** In table order. */
  rows: readonly StandingsRow[]
  /** For the form strips: missing while it is being asked for, null when it can't be had. */
  teamEvents: TeamEvents | null | undefined
  /** The teams that the page is about. */
  highlighted?: readonly (number | null | undefined)[]
}

/** A league table, and what the colours of its places mean. */
export function StandingsTable({ rows, teamEvents, highlighted = [] }: StandingsTableProps) {
  const legend = promotionLegend(rows)
  return (
    <>
      <table className={styles.table}>
        <Head />
        <tbody>
          {rows.map((row, index) => (
            <Guard key={row.team?.id ?? `${index}`}>
              <Row
                row={row}
                place={index + 1}
                colour={promotionColour(legend, row)}
                teamEvents={teamEvents}
                isHighlighted={row.team?.id != null && highlighted.includes(row.team.id)}
              />
            </Guard>
          ))}
        </tbody>
      </table>
      <ul className={styles.legend}>
        {[...legend].map(([meaning, colour]) => (
          <li key={meaning} style={{ '--zone': colour } as CSSProperties}>
            {translated(meaning)}
          </li>
        ))}
      </ul>
    </>
  )
}

const Head = () => (
  <thead className={styles.head}>
    <tr>
      <th scope="col" aria-label={text('Place')}>
        #
      </th>
      <th scope="col" className={styles.club}>
        {text('club')}
      </th>
      <ResultHead of="matches" />
      <ResultHead of="wins" />
      <ResultHead of="draws" />
      <ResultHead of="losses" />
      <th scope="col" aria-label={text('goals')} title={text('goals')} dir="ltr">
        +/-
      </th>
      <th scope="col" aria-label={text('points')} title={text('points')}>
        {text('points_short')}
      </th>
    </tr>
  </thead>
)

interface RowProps extends Pick<StandingsTableProps, 'teamEvents'> {
  row: StandingsRow
  place: number
  colour: string
  isHighlighted: boolean
}

function Row({ row, place, colour, teamEvents, isHighlighted }: RowProps) {
  const { team, promotion } = row
  const id = team?.id ?? null
  const name = translated(team?.name)
  const meaning = promotion?.text && translated(promotion.text)
  const tellPromotion = () =>
    showNotice(meaning ? `${name} - ${meaning}` : name, { colour, time: 1800 })
  return (
    <tr
      className={isHighlighted ? styles.highlighted : undefined}
      aria-current={isHighlighted || undefined}
      style={{ '--zone': colour } as CSSProperties}
      {...useLongPress(tellPromotion)}
    >
      <td>
        <button
          type="button"
          className={`${styles.place} ${meaning ? styles.promoted : ''}`}
          aria-label={meaning ? `${place}, ${meaning}` : `${place}`}
          onClick={tellPromotion}
        >
          {place}
        </button>
      </td>
      <th scope="row" className={styles.club}>
        <TeamCrest id={id} size={26} />
        <span className={styles.team}>
          <PageLink page="team" id={id} name={team?.name} className={styles.name}>
            {translated(team?.shortName)}
          </PageLink>
          {teamEvents !== null && (
            <FormStrip teamId={id} events={teamEvents && (teamEvents[`${id}`] ?? [])} />
          )}
        </span>
      </th>
      <td>{row.matches ?? '-'}</td>
      <td>{row.wins ?? '-'}</td>
      <td>{row.draws ?? '-'}</td>
      <td>{row.losses ?? '-'}</td>
      <td>
        {row.scoresFor ?? '-'}:{row.scoresAgainst ?? '-'}
      </td>
      <td className={styles.points}>{row.points ?? '-'}</td>
    </tr>
  )
}
