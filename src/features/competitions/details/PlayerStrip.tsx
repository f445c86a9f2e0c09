import { PlayerPhoto, TeamCrest } from '#/ui/Picture'
import { Strip, Tile } from '#/ui/Strip'
import styles from './PlayerStrip.module.css'

interface PlayerStripProps {
  players: readonly {
    player: { id: number | null; name: string | null; shortName: string | null }
    team: { id: number | null } | null
  }[]
  withTeams?: boolean
}

/** Players side by side, each a way to his page. */
export const PlayerStrip = ({ players, withTeams }: PlayerStripProps) => (
  <Strip bare>
    {players.map(({ player, team }, index) => (
      <Tile
        key={player.id ?? `at ${index}`}
        page="player"
        id={player.id}
        name={player.name}
        label={player.shortName ?? '-'}
        width={66}
        picture={
          <span className={styles.player}>
            <span className={styles.photo}>
              <PlayerPhoto id={player.id} size={64} />
            </span>
            {withTeams && <TeamCrest id={team?.id} size={20} className={styles.crest} />}
          </span>
        }
      />
    ))}
  </Strip>
)
