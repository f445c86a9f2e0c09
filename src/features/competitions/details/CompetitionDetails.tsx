import { useQuery } from '@tanstack/react-query'
import {
  type Competition,
  competitionDetails,
  competitionMedia,
  featuredMatches,
} from '#/data/competition'
import {
  type CompetitionSeason,
  popularPlayers,
  type SeasonInfo,
  seasonInfo,
  seasonTeams,
  seasonTopPlayers,
  seasonTopTeams,
} from '#/data/competitionSeason'
import { text } from '#/l10n/text'
import { HighlightsStrip } from '#/ui/HighlightsStrip'
import { Loaded } from '#/ui/Loaded'
import { MatchCarousel } from '#/ui/match/MatchCarousel'
import { NewsSection } from '#/ui/news/NewsSection'
import { OptionalCard } from '#/ui/OptionalCard'
import { TopTournamentsStrip } from '#/ui/TopTournamentsStrip'
import { TournamentsStrip } from '#/ui/TournamentsStrip'
import styles from './CompetitionDetails.module.css'
import { InfoCard } from './InfoCard'
import { LeagueStatistics } from './LeagueStatistics'
import { PlayerStrip } from './PlayerStrip'
import { TeamOfTheWeek } from './TeamOfTheWeek'
import { TeamStrip } from './TeamStrip'

interface CompetitionDetailsProps {
  id: number
  name: string
  /** Missing while it is on its way, null when there is none. */
  season: CompetitionSeason | null | undefined
  isNewestSeason: boolean
}

/** All about a competition and one of its seasons. Each card has an answer of its own. */
export function CompetitionDetails(props: CompetitionDetailsProps) {
  const cards = <Cards {...props} />
  return (
    <Loaded query={useQuery(competitionDetails(props.id))} loading={cards}>
      {() => cards}
    </Loaded>
  )
}

const Cards = ({ id, name, season, isNewestSeason }: CompetitionDetailsProps) => (
  <>
    <InfoCard id={id} isNewestSeason={isNewestSeason} />
    <MatchCarousel query={featuredMatches(id)} />
    {season === undefined && <div className={styles.waiting} />}
    {season && (
      <>
        <TopTeams season={season} />
        <TeamOfTheWeek key={season.seasonId} season={season} />
        <PopularPlayers season={season} />
        <Teams season={season} />
        <LeagueStatistics season={season} />
      </>
    )}
    {name && <NewsSection about={name} />}
    <Competitions id={id} title={text('tournaments')} of="linkedUniqueTournaments" />
    {season && <HighestRatedPlayers season={season} />}
    <Competitions id={id} title={text('upper_division')} of="upperDivisions" />
    {season && (
      <Newcomers
        season={season}
        title={text('New Teams from Upper Division')}
        from="newcomersUpperDivision"
      />
    )}
    <Competitions id={id} title={text('lower_division')} of="lowerDivisions" />
    {season && (
      <Newcomers
        season={season}
        title={text('New Teams from Lower Division')}
        from="newcomersLowerDivision"
      />
    )}
    <HighlightsStrip query={competitionMedia(id)} />
    <TopTournamentsStrip />
  </>
)

interface OfSeason {
  season: CompetitionSeason
}

const TopTeams = ({ season }: OfSeason) => (
  <OptionalCard query={seasonTopTeams(season)} title={text('teams')} height="79px">
    {({ avgRating }) =>
      !!avgRating?.length && <TeamStrip teams={avgRating.map(({ team }) => team)} />
    }
  </OptionalCard>
)

const Teams = ({ season }: OfSeason) => (
  <OptionalCard query={seasonTeams(season)} title={text('teams')} height="79px">
    {(teams) => !!teams.length && <TeamStrip teams={teams} />}
  </OptionalCard>
)

const PopularPlayers = ({ season }: OfSeason) => (
  <OptionalCard query={popularPlayers(season)} title={text('popular_players')} height="101px">
    {(players) => !!players.length && <PlayerStrip players={players} withTeams />}
  </OptionalCard>
)

const HighestRatedPlayers = ({ season }: OfSeason) => (
  <OptionalCard
    query={seasonTopPlayers(season)}
    title={text('highest_rated_players')}
    height="101px"
  >
    {({ rating }) => !!rating?.length && <PlayerStrip players={rating} />}
  </OptionalCard>
)

interface CompetitionsProps {
  id: number
  title: string
  of: 'linkedUniqueTournaments' | 'upperDivisions' | 'lowerDivisions'
}

const Competitions = ({ id, title, of }: CompetitionsProps) => (
  <OptionalCard query={competitionDetails(id)} title={title}>
    {({ [of]: competitions }: Competition) =>
      !!competitions.length && <TournamentsStrip tournaments={competitions} />
    }
  </OptionalCard>
)

interface NewcomersProps extends OfSeason {
  title: string
  from: 'newcomersUpperDivision' | 'newcomersLowerDivision'
}

const Newcomers = ({ season, title, from }: NewcomersProps) => (
  <OptionalCard query={seasonInfo(season)} title={title}>
    {({ [from]: teams }: SeasonInfo) => !!teams.length && <TeamStrip teams={teams} />}
  </OptionalCard>
)
