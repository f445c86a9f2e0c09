import { useQuery } from '@tanstack/react-query'
import { managerDetails } from '#/data/manager'
import { teamDetails } from '#/data/team'
import { formatDay } from '#/l10n/format'
import { text } from '#/l10n/text'
import { Card } from '#/ui/Card'
import { OptionalCard } from '#/ui/OptionalCard'
import { OptionalPart } from '#/ui/OptionalPart'
import { PageLink } from '#/ui/PageLink'
import { CountryFlag, ManagerPhoto } from '#/ui/Picture'
import { ageText } from '#/ui/personTexts'
import { ResultBar } from '#/ui/ResultBar'
import styles from './ManagerCard.module.css'

const height = '7.625rem'

/** The coach of a team and how his teams have fared; the whole card leads to his page. */
export const ManagerCard = ({ teamId }: { teamId: number }) => (
  <OptionalPart
    query={useQuery(teamDetails(teamId))}
    placeholder={
      <Card title={text('coach_statistics')}>
        <div style={{ height }} />
      </Card>
    }
  >
    {({ manager }) => manager?.id != null && <Coach id={manager.id} />}
  </OptionalPart>
)

const Coach = ({ id }: { id: number }) => (
  <OptionalCard
    query={managerDetails(id)}
    title={text('coach_statistics')}
    height={height}
    className={styles.card}
  >
    {({ name, country, dateOfBirthTimestamp, performance, preferredFormation }) => (
      <div className={styles.manager}>
        <div className={styles.who}>
          <span className={styles.photo}>
            <ManagerPhoto id={id} size={56} />
            <CountryFlag alpha2={country?.alpha2} size={20} className={styles.flag} />
          </span>
          <PageLink page="manager" id={id} name={name} className={styles.name}>
            {name ?? '-'}
          </PageLink>
          <span>{formatDay(dateOfBirthTimestamp, 'dd MMM yyyy', '- - -')}</span>
          <span>{ageText(dateOfBirthTimestamp)}</span>
        </div>
        <div className={styles.record}>
          <h3>{text('performance_chart_title')}</h3>
          <ResultBar results={performance} />
          <dl className={styles.facts}>
            <div>
              <dt>{text('formations')}</dt>
              <dd>{preferredFormation ?? '-'}</dd>
            </div>
            <div>
              <dt>{text('tennis_games_stat')}</dt>
              <dd>{performance?.total ?? 0}</dd>
            </div>
          </dl>
        </div>
      </div>
    )}
  </OptionalCard>
)
