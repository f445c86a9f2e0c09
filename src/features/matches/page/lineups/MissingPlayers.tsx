import type { Lineups, MissingPlayer, TeamLineup } from '#/data/lineups'
import type { TextKey } from '#/l10n/screenKeys'
import { text } from '#/l10n/text'
import { Guard } from '#/ui/Guard'
import { type IncidentPicture, incidentPictures } from '#/ui/match/incidentPictures'
import styles from './MissingPlayers.module.css'
import { PersonRow } from './PersonRow'
import { TwoSides } from './TwoSides'

/** Who would play if he could. */
export function MissingPlayers({ lineups: { home, away } }: { lineups: Lineups }) {
  if (!home?.missingPlayers.length && !away?.missingPlayers.length) return null
  const absent = (team: TeamLineup | null, photoAt: 'start' | 'end') =>
    team?.missingPlayers.map((missing, index) => (
      <Guard key={missing.player?.id ?? index}>
        <PersonRow person={missing.player} photoAt={photoAt}>
          <Absence missing={missing} />
        </PersonRow>
      </Guard>
    ))
  return (
    <TwoSides
      title={text('Players Injuries and Suspensions')}
      home={absent(home, 'end')}
      away={absent(away, 'start')}
    />
  )
}

type Reason = [IncidentPicture, TextKey]
const notAvailable: Reason = ['missing', 'not_available_title']
const reasons: Record<string, Record<number, Reason>> = {
  missing: { 1: ['injured', 'out'], 11: ['suspended', 'suspended'] },
  doubtful: { 1: ['doubtful', 'doubtful'] },
}

function Absence({ missing: { type, reason } }: { missing: MissingPlayer }) {
  const known = reasons[type ?? '']
  if (!known) return null
  const [picture, label] = known[reason ?? 0] ?? notAvailable
  return (
    <span className={`${styles.absence} ${styles[type ?? '']}`}>
      <img src={incidentPictures[picture]} alt="" width={14} height={14} />
      {text(label)}
    </span>
  )
}
