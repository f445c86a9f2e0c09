/*
 * Lists a manager's personal facts and the totals of his matches and goals, followed by a bar of
 * his results. All of it comes from the one details object handed in; nothing is loaded here.
 * Missing totals read 0, and without a single match the bar is left out along with its heading.
 */
import type { ManagerDetails } from '#/data/manager'
import { formatDay } from '#/l10n/format'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Card } from '#/ui/Card'
import { Fact, Facts, Nationality } from '#/ui/Facts'
import { ageText } from '#/ui/personTexts'
import { ResultBar } from '#/ui/ResultBar'
import styles from './ProfileCard.module.css'

/** Who a manager is, and how his teams have fared. */
export function ProfileCard({ manager }: { manager: ManagerDetails }) {
  // The birth is compared with null further down, not tested for truth: a timestamp of 0 is 1
  // January 1970, a valid birthday that must still give an age.
  const { country, nationality, dateOfBirthTimestamp: birth, performance } = manager
  return (
    <Card title={text('info')}>
      <Facts>
        <Nationality alpha2={country?.alpha2}>{translated(nationality)}</Nationality>
        <Fact label={formatDay(birth, 'dd MMM yyyy', '- - -')}>
          {birth !== null && ageText(birth)}
        </Fact>
        <Fact label={text('pref. Formation')}>{manager.preferredFormation ?? '- - -'}</Fact>
        <Fact label={text('matches')}>{performance?.total ?? 0}</Fact>
        <Fact label={text('goals_scored')}>{performance?.goalsScored ?? 0}</Fact>
        <Fact label={text('goals_conceded')}>{performance?.goalsConceded ?? 0}</Fact>
      </Facts>
      {!!performance?.total && (
        <div className={styles.performance}>
          <h3>{text('performance')}</h3>
          <ResultBar results={performance} hasLegend />
        </div>
      )}
    </Card>
  )
}
