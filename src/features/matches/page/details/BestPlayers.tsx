import { useQuery } from '@tanstack/react-query'
import { type BestPlayer, bestPlayers } from '#/data/bestPlayers'
import type { Event } from '#/data/records/event'
import { text } from '#/l10n/text'
import { OptionalPart } from '#/ui/OptionalPart'
import { PageLink } from '#/ui/PageLink'
import { PlayerPhoto } from '#/ui/Picture'
import { RatingBadge } from '#/ui/RatingBadge'
import styles from './BestPlayers.module.css'

/** The best player of each team, with his rating. */
export function BestPlayers({ event }: { event: Event }) {
  return (
    <OptionalPart
      query={useQuery(bestPlayers(event))}
      placeholder={<div className={styles.players} />}
    >
      {({ bestHomeTeamPlayer, bestAwayTeamPlayer }) => (
        <div className={styles.players}>
          <Best best={bestHomeTeamPlayer} />
          <h3 className={styles.title}>{text('Best Players')}</h3>
          <Best best={bestAwayTeamPlayer} />
        </div>
      )}
    </OptionalPart>
  )
}

function Best({ best: { player, value } }: { best: BestPlayer }) {
  return (
    <PageLink
      page="player"
      id={player?.id}
      name={player?.shortName ?? '- -'}
      className={styles.player}
    >
      <PlayerPhoto id={player?.id} size={48} />
      <span className={styles.texts}>
        <span className={styles.name}>{player?.shortName ?? '-'}</span>
        <RatingBadge rating={Number(value) || null} missing="-" className={styles.rating} />
      </span>
    </PageLink>
  )
}
