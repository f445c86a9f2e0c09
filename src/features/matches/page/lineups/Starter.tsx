import type { Incident } from '#/data/incidents'
import type { LineupPlayer } from '#/data/lineups'
import { text } from '#/l10n/text'
import { incidentPictures } from '#/ui/match/incidentPictures'
import { PitchPlayer } from '#/ui/pitch/PitchPlayer'
import { minuteText } from '../details/incidentTexts'
import { CardSign } from './CardSign'
import { Happened } from './Happened'
import { changesOf } from './playerChanges'
import styles from './Starter.module.css'

interface StarterProps {
  starter: LineupPlayer
  incidents: readonly Incident[] | undefined
}

/** A player who begins, with what he has done so far. */
export function Starter({ starter, incidents }: StarterProps) {
  const { player, jerseyNumber, captain, statistics, avgRating } = starter
  const { card, wentOff } = changesOf(player?.id, incidents)
  return (
    <PitchPlayer
      player={player}
      rating={statistics ? statistics.rating : avgRating}
      number={jerseyNumber}
    >
      {captain && (
        <span className={styles.captain} role="img" aria-label={text('Captain')}>
          C
        </span>
      )}
      <Happened sign={wentOff && 'off'} className={styles.off}>
        <span className="visually-hidden">{text('substitution')}</span>↓
        {wentOff && minuteText({ ...wentOff, time: statistics?.minutesPlayed ?? wentOff.time })}
      </Happened>
      <CardSign card={card} className={styles.card} />
      <Feat count={statistics?.goals} picture="goal" name={text('goals')} />
      <Feat count={statistics?.penaltyWon} picture="penaltyWon" name={text('penalty_won')} />
    </PitchPlayer>
  )
}

interface FeatProps {
  count: number | null | undefined
  picture: 'goal' | 'penaltyWon'
  name: string
}

const Feat = ({ count, picture, name }: FeatProps) => (
  <Happened sign={count} className={`${styles.feat} ${styles[picture]}`}>
    <img src={incidentPictures[picture]} alt={name} />
    {count !== 1 && <span className={styles.count}>x{count}</span>}
  </Happened>
)
