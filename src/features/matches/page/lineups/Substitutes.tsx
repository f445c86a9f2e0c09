import type { Incident } from '#/data/incidents'
import { isSubstitute, type LineupPlayer, type Lineups, type TeamLineup } from '#/data/lineups'
import { text } from '#/l10n/text'
import { Guard } from '#/ui/Guard'
import { incidentPictures } from '#/ui/match/incidentPictures'
import { PersonName } from '#/ui/PersonName'
import { RatingBadge } from '#/ui/RatingBadge'
import { ShirtNumber } from '#/ui/ShirtNumber'
import { minuteText } from '../details/incidentTexts'
import { CardSign } from './CardSign'
import { Happened } from './Happened'
import { PersonRow } from './PersonRow'
import { changesOf } from './playerChanges'
import styles from './Substitutes.module.css'
import { TwoSides } from './TwoSides'

interface SubstitutesProps {
  lineups: Lineups
  incidents: readonly Incident[] | undefined
}

const benchOf = (team: TeamLineup | null) => team?.players.filter(isSubstitute) ?? []

/** Who sat on the bench, and for whom he came on. */
export function Substitutes({ lineups, incidents }: SubstitutesProps) {
  const home = benchOf(lineups.home)
  const away = benchOf(lineups.away)
  if (!home.length && !away.length) return null
  const rows = (bench: LineupPlayer[], photoAt: 'start' | 'end') =>
    bench.map((substitute, index) => (
      <Guard key={substitute.player?.id ?? index}>
        <Substitute substitute={substitute} incidents={incidents} photoAt={photoAt} />
      </Guard>
    ))
  return (
    <TwoSides
      title={text('Players Substitute')}
      home={rows(home, 'start')}
      away={rows(away, 'end')}
    />
  )
}

interface SubstituteProps {
  substitute: LineupPlayer
  incidents: readonly Incident[] | undefined
  photoAt: 'start' | 'end'
}

function Substitute({ substitute, incidents, photoAt }: SubstituteProps) {
  const { player, jerseyNumber, statistics } = substitute
  const { card, cameOn } = changesOf(player?.id, incidents)
  return (
    <PersonRow
      person={player}
      shirt={jerseyNumber}
      photoAt={photoAt}
      badges={
        <>
          <RatingBadge rating={statistics?.rating} className={styles.rating} />
          <ShirtNumber number={jerseyNumber} className={styles.number} />
        </>
      }
      besideName={<CardSign card={card} className={styles.card} />}
    >
      <Happened sign={cameOn && 'on'} className={styles.on}>
        <img src={incidentPictures.substitutionIn} alt="" width={14} height={14} />
        <span className={styles.minute}>{cameOn && minuteText(cameOn)}</span>
        <PersonName name={cameOn?.playerOut?.shortName} className={styles.out} />
      </Happened>
    </PersonRow>
  )
}
