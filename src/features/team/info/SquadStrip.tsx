import { type SquadPlayer, teamSquad } from '#/data/squad'
import { text } from '#/l10n/text'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { CountryFlag, PlayerPhoto, TeamCrest } from '#/ui/Picture'
import { marketValueText } from '#/ui/personTexts'
import { Strip } from '#/ui/Strip'
import styles from './SquadStrip.module.css'

/** All players of a team, side by side. */
export const SquadStrip = ({ teamId }: { teamId: number }) => (
  <OptionalCard query={teamSquad(teamId)} title={text('all_players')} height="6.75rem">
    {(players) =>
      !!players.length && (
        <Strip bare className={styles.strip}>
          {players.map((player) => (
            <PlayerTile key={player.id} player={player} />
          ))}
        </Strip>
      )
    }
  </OptionalCard>
)

const PlayerTile = ({ player }: { player: SquadPlayer }) => (
  <PageLink page="player" id={player.id} name={player.name} className={styles.player}>
    <PlayerPhoto id={player.id} size={64} className={styles.photo} />
    <span className={styles.marks}>
      <CountryFlag alpha2={player.country?.alpha2} size={22} />
      <TeamCrest id={player.team?.id} size={22} />
      {player.shirtNumber !== null && `#${player.shirtNumber}`}
    </span>
    <span className={styles.name}>{player.shortName ?? player.name ?? '-'}</span>
    <bdi className={styles.value}>{marketValueText(player.proposedMarketValue)}</bdi>
  </PageLink>
)
