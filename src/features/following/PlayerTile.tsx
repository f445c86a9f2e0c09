import type { SavedEntry } from '#/storage/savedList'
import { PageLink } from '#/ui/PageLink'
import { PersonName } from '#/ui/PersonName'
import { CountryFlag, PlayerPhoto, TeamCrest } from '#/ui/Picture'
import { eurosText } from '#/ui/personTexts'
import styles from './PlayerTile.module.css'

/** A player with his country, his team, his number and what he is worth. */
export const PlayerTile = ({ id, name, alpha2, teamID, number, value }: SavedEntry['entity']) => (
  <PageLink page="player" id={id} name={name} className={styles.tile}>
    <span className={styles.top}>
      <span className={styles.side}>
        <CountryFlag alpha2={alpha2} size={20} />
        <TeamCrest id={teamID ?? 0} size={22} />
        <span className={styles.number}>{number != null && `#${number}`}</span>
      </span>
      <PlayerPhoto id={id} size={52} className={styles.photo} />
    </span>
    <PersonName name={name} className={styles.name} />
    <span className={styles.value}>{eurosText(value)}</span>
  </PageLink>
)
