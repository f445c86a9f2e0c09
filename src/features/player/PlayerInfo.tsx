import { useQuery } from '@tanstack/react-query'
import { playerCompetitions, playerMatches } from '../../data/player'
import type { SearchPlayer } from '../../data/records/player'
import { Guard } from '../../ui/Guard'
import { NewsSection } from '../../ui/news/NewsSection'
import { OptionalPart } from '../../ui/OptionalPart'
import { TournamentsStrip } from '../../ui/TournamentsStrip'
import { AttributesCard } from './AttributesCard'
import { CareerHistory } from './CareerHistory'
import { LastGames } from './LastGames'
import { NationalTeamCard } from './NationalTeamCard'
import { ProfileCard } from './ProfileCard'

interface PlayerInfoProps {
  id: number
  player: SearchPlayer | undefined
  shirt: string | undefined
}

/** Who a player is and what he has done. */
export const PlayerInfo = ({ id, player, shirt }: PlayerInfoProps) => (
  <>
    <Guard>
      <ProfileCard id={id} player={player} shirt={shirt} />
    </Guard>
    <LastGames query={playerMatches(id)} />
    <AttributesCard id={id} />
    {player?.name && <NewsSection about={player.name} />}
    <CareerHistory id={id} />
    <NationalTeamCard id={id} />
    <Guard>
      <Competitions id={id} />
    </Guard>
  </>
)

const Competitions = ({ id }: { id: number }) => (
  <OptionalPart query={useQuery(playerCompetitions(id))} placeholder={null}>
    {(competitions) => !!competitions.length && <TournamentsStrip tournaments={competitions} />}
  </OptionalPart>
)
