import { useQuery } from '@tanstack/react-query'
import { teamCompetitions, teamDetails, teamMedia } from '#/data/team'
import { teamPresent } from '#/data/teamPresent'
import { HighlightsStrip } from '#/ui/HighlightsStrip'
import { Loaded } from '#/ui/Loaded'
import { BuzzerTilesStrip } from '#/ui/match/BuzzerTilesStrip'
import { MatchCarousel } from '#/ui/match/MatchCarousel'
import { NewsSection } from '#/ui/news/NewsSection'
import { TopTournamentsStrip } from '#/ui/TopTournamentsStrip'
import { OwnTournaments } from '#/ui/TournamentsStrip'
import { ManagerCard } from '../ManagerCard'
import { TransfersCard } from '../transfers/TransfersCard'
import { AfterAnswers } from './AfterAnswers'
import { InfoCard } from './InfoCard'
import { LastGames } from './LastGames'
import { SquadStrip } from './SquadStrip'

interface TeamInfoProps {
  id: number
  /** Missing until it is known. */
  name: string | null | undefined
  isOwn: boolean
}

/** All about a team. Each card has an answer of its own; only without the team itself none shows. */
export function TeamInfo(props: TeamInfoProps) {
  const cards = <Cards {...props} />
  return (
    <Loaded query={useQuery(teamDetails(props.id))} loading={cards}>
      {() => cards}
    </Loaded>
  )
}

const Cards = ({ id, name, isOwn }: TeamInfoProps) => (
  <>
    {isOwn ? <BuzzerTilesStrip /> : <InfoCard id={id} />}
    {/* Its fans have the match in sight at once, also on a small phone. */}
    {isOwn && <MatchCarousel query={teamPresent(id)} />}
    <LastGames teamId={id} />
    {!isOwn && <MatchCarousel query={teamPresent(id)} />}
    {name && <NewsSection about={name} />}
    <AfterAnswers>
      {isOwn && <InfoCard id={id} />}
      <SquadStrip teamId={id} />
      <TransfersCard teamId={id} name={name ?? '-'} />
      <OwnTournaments query={teamCompetitions(id)} />
      <ManagerCard teamId={id} />
      <HighlightsStrip query={teamMedia(id)} />
      <TopTournamentsStrip />
    </AfterAnswers>
  </>
)
