import { useQuery } from '@tanstack/react-query'
import { playerCompetitions, playerDetails, playerMatches } from '#/data/player'
import type { Player } from '#/data/records/player'
import { Guard } from '#/ui/Guard'
import { Loaded } from '#/ui/Loaded'
import { NewsSection } from '#/ui/news/NewsSection'
import { OwnTournaments } from '#/ui/TournamentsStrip'
import { AttributesCard } from './AttributesCard'
import { CareerHistory } from './CareerHistory'
import { LastGames } from './LastGames'
import { NationalTeamCard } from './NationalTeamCard'
import { ProfileCard } from './ProfileCard'

interface PlayerInfoProps {
  id: number
  /** The number on his shirt, where the page was opened by somebody who knew it. */
  shirt: string | undefined
}

/** Who a player is and what he has done. */
export const PlayerInfo = (props: PlayerInfoProps) => (
  <Loaded
    query={useQuery(playerDetails(props.id))}
    loading={<Cards {...props} player={undefined} />}
  >
    {(player) => <Cards {...props} player={player} />}
  </Loaded>
)

const Cards = ({ id, player, shirt }: PlayerInfoProps & { player: Player | undefined }) => (
  <>
    <Guard>
      <ProfileCard id={id} player={player} shirt={shirt} />
    </Guard>
    <LastGames query={playerMatches(id)} />
    <AttributesCard id={id} />
    {player?.name && <NewsSection about={player.name} />}
    <CareerHistory id={id} />
    <NationalTeamCard id={id} />
    <OwnTournaments query={playerCompetitions(id)} />
  </>
)
