import type { Incident } from '../../../../data/incidents'
import type { LineupPlayer } from '../../../../data/lineups'
import { text } from '../../../../l10n/text'
import { incidentPictures } from '../../../../ui/match/incidentPictures'
import { PageButton } from '../../../../ui/PageButton'
import { PlayerPhoto } from '../../../../ui/Picture'
import { minuteText } from '../details/incidentTexts'
import { CardSign } from './CardSign'
import { Happened } from './Happened'
import { PersonName } from './PersonName'
import { changesOf } from './playerChanges'
import { Rating } from './Rating'
import styles from './Starter.module.css'

interface StarterProps {
  starter: LineupPlayer
  incidents: readonly Incident[] | undefined
}

/**
 * A player on the pitch. Everything around his photo has a place of its own that is kept while it
 * is empty, so that a goal moves nothing.
 */
export function Starter({ starter, incidents }: StarterProps) {
  const { player, jerseyNumber, captain, statistics, avgRating } = starter
  const { card, wentOff } = changesOf(player?.id, incidents)
  return (
    <PageButton page="player" id={player?.id} name={player?.shortName} className={styles.starter}>
      <span className={styles.disc}>
        <PlayerPhoto id={player?.id} size={43} className={styles.photo} />
        <Rating rating={statistics ? statistics.rating : avgRating} className={styles.rating} />
        {captain && <span className={styles.captain}>C</span>}
        <span className={styles.number}>{jerseyNumber ?? '-'}</span>
        <Happened sign={wentOff && 'off'} className={styles.off}>
          ↓{wentOff && minuteText({ ...wentOff, time: statistics?.minutesPlayed ?? wentOff.time })}
        </Happened>
        <CardSign card={card} className={styles.card} />
        <Feat count={statistics?.goals} picture="goal" name={text('goals')} />
        <Feat count={statistics?.penaltyWon} picture="penaltyWon" name={text('penalty_won')} />
      </span>
      <PersonName name={player?.shortName} className={styles.name} />
    </PageButton>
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
