import type { EventTeamManager } from '#/data/records/team'
import { text } from '#/l10n/text'
import { CountryLine } from '#/ui/CountryLine'
import styles from './Coaches.module.css'
import { PersonRow } from './PersonRow'
import { TwoSides } from './TwoSides'

type Manager = EventTeamManager | null | undefined

export function Coaches({ home, away }: { home: Manager; away: Manager }) {
  const coach = (person: Manager, photoAt: 'start' | 'end') => (
    <PersonRow page="manager" person={person} photoAt={photoAt}>
      <CountryLine country={person?.country} />
      <span className={styles.coach}>{text('coach')}</span>
    </PersonRow>
  )
  return <TwoSides home={coach(home, 'end')} away={coach(away, 'start')} />
}
