/*
 * Draws a manager's career as a table with one row for each entry, in the order in which the query
 * delivers them. The card does the loading and hands the entries to its child function, which
 * gives false for an empty list so that no bare table head appears. The head and the rows are
 * built apart and agree only by the order of their columns.
 */
import { type ManagerCareerEntry, managerCareer } from '#/data/manager'
import { formatDay } from '#/l10n/format'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { TeamCrest } from '#/ui/Picture'
import { ResultHead } from '#/ui/standings/ResultHead'
import styles from './CareerCard.module.css'

/** The teams that a manager has had, with what he reached there. */
export const CareerCard = ({ id }: { id: number }) => (
  <OptionalCard
    query={managerCareer(id)}
    title={text('career')}
    height="8rem"
    className={styles.card}
  >
    {(entries) =>
      !!entries.length && (
        <table className={styles.career}>
          <thead>
            <tr>
              <th scope="col" className={styles.club}>
                {text('club')}
              </th>
              <ResultHead of="wins" />
              <ResultHead of="draws" />
              <ResultHead of="losses" />
              <ResultHead of="matches" />
            </tr>
          </thead>
          <tbody>
            {entries.map((entry, index) => (
              <Entry key={index} entry={entry} />
            ))}
          </tbody>
        </table>
      )
    }
  </OptionalCard>
)

/**
 * The order has to match the four column heads above, where "matches" stands over "total". The
 * same words pick the CSS class of a cell.
 */
const counts = ['wins', 'draws', 'losses', 'total'] as const

/**
 * August 2021 reads 08/2021.
 */
const month = 'MM/yyyy'

/**
 * Team and performance may both be missing, hence the optional access throughout. A missing count
 * shows a dash, while a real 0 stays 0 because ?? replaces only null and undefined. An entry
 * without an end runs until "now".
 */
function Entry({ entry }: { entry: ManagerCareerEntry }) {
  const { team, performance, startTimestamp, endTimestamp } = entry
  return (
    <tr>
      <th scope="row" className={`${styles.club} ${styles.at}`}>
        <TeamCrest id={team?.id} size={32} />
        <PageLink page="team" id={team?.id} name={team?.name} className={styles.team}>
          {translated(team?.shortName)}
          <small>
            {formatDay(startTimestamp, month)} - {formatDay(endTimestamp, month, text('now'))}
          </small>
        </PageLink>
      </th>
      {counts.map((count) => (
        <td key={count} className={styles[count]}>
          {performance?.[count] ?? '-'}
        </td>
      ))}
    </tr>
  )
}
