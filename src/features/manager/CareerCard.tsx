import { type ManagerCareerEntry, managerCareer } from '../../data/manager'
import { fixed } from '../../l10n/fixedTexts'
import { formatDay } from '../../l10n/format'
import { current } from '../../l10n/locale'
import { text } from '../../l10n/text'
import { OptionalCard } from '../../ui/OptionalCard'
import { PageButton } from '../../ui/PageButton'
import { TeamCrest } from '../../ui/Picture'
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
              {columns.map(({ label, spanish, meaning }) => (
                <th key={label} scope="col" aria-label={text(meaning)} title={text(meaning)}>
                  {current.locale === 'es' ? spanish : label}
                </th>
              ))}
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

const columns = [
  { label: 'W', spanish: 'PG', meaning: 'wins', count: 'wins' },
  { label: 'D', spanish: 'PE', meaning: 'draws', count: 'draws' },
  { label: 'L', spanish: 'PP', meaning: 'losses', count: 'losses' },
  { label: 'P', spanish: 'PJ', meaning: 'matches', count: 'total' },
] as const

const month = 'MM/yyyy'

function Entry({ entry }: { entry: ManagerCareerEntry }) {
  const { team, performance, startTimestamp, endTimestamp } = entry
  return (
    <tr>
      <th scope="row" className={`${styles.club} ${styles.at}`}>
        <TeamCrest id={team?.id} size={32} />
        <PageButton page="team" id={team?.id} name={team?.name} className={styles.team}>
          {team?.shortName ?? '-'}
          <small>
            {formatDay(startTimestamp, month)} - {formatDay(endTimestamp, month, fixed.untilNow)}
          </small>
        </PageButton>
      </th>
      {columns.map(({ label, count }) => (
        <td key={label} className={styles[count]}>
          {performance?.[count] ?? '-'}
        </td>
      ))}
    </tr>
  )
}
