import { anyList, flag, integer, type RecordOf, record, required, text } from '../record'
import {
  countryFromJson,
  emptyJsonObjectFromJson,
  nestedUniqueTournamentFromJson,
  newcomerTeamSportFromJson,
  playerCountryFromJson,
  searchCountryFromJson,
  searchSportFromJson,
  searchTournamentFromJson,
  sportFromJson,
  statisticsTournamentFromJson,
  statisticsUniqueTournamentFromJson,
  teamDetailsCategoryFromJson,
  teamDetailsCountryFromJson,
  teamDetailsSportFromJson,
  teamDetailsTournamentFromJson,
  teamDetailsUniqueTournamentFromJson,
} from './competition'
import { teamDetailsVenueFromJson, venueFromJson } from './venue'

/** Colours as "#rrggbb". */
export const teamColorsFromJson = record({ primary: text, secondary: text, text })
export const searchTeamColorsFromJson = teamColorsFromJson
export const teamDetailsColorsFromJson = teamColorsFromJson
export const newcomerTeamColorsFromJson = record({}, { primary: text, secondary: text, text })
export type TeamColors = RecordOf<typeof teamColorsFromJson>

export const eventTeamManagerFromJson = record(
  { name: text, id: integer, country: countryFromJson },
  { slug: text, shortName: text },
)
export type EventTeamManager = RecordOf<typeof eventTeamManagerFromJson>

export const managerFromJson = record({
  name: text,
  slug: text,
  shortName: text,
  id: integer,
  country: teamDetailsCountryFromJson,
})
export type Manager = RecordOf<typeof managerFromJson>

/** A side of a match. */
export const eventTeamFromJson = record(
  {
    name: text,
    shortName: text,
    manager: eventTeamManagerFromJson,
    id: required(integer),
    country: countryFromJson,
    teamColors: teamColorsFromJson,
  },
  {
    slug: text,
    gender: text,
    sport: sportFromJson,
    userCount: integer,
    venue: venueFromJson,
    nameCode: text,
    disabled: flag,
    national: flag,
    type: integer,
    subTeams: anyList,
    fullName: text,
    foundationDateTimestamp: integer,
  },
)
export type EventTeam = RecordOf<typeof eventTeamFromJson>

/** The team of a suggestion or of a player. */
export const teamFromJson = record({
  name: text,
  slug: text,
  shortName: text,
  gender: text,
  sport: searchSportFromJson,
  tournament: searchTournamentFromJson,
  primaryUniqueTournament: nestedUniqueTournamentFromJson,
  userCount: integer,
  nameCode: text,
  disabled: flag,
  national: flag,
  type: integer,
  id: integer,
  country: searchCountryFromJson,
  teamColors: searchTeamColorsFromJson,
})
export type SearchTeam = RecordOf<typeof teamFromJson>

/** All that the page of a team shows. */
export const teamDetailsFromJson = record({
  name: text,
  slug: text,
  shortName: text,
  gender: text,
  sport: teamDetailsSportFromJson,
  category: teamDetailsCategoryFromJson,
  tournament: teamDetailsTournamentFromJson,
  primaryUniqueTournament: teamDetailsUniqueTournamentFromJson,
  userCount: integer,
  manager: managerFromJson,
  venue: teamDetailsVenueFromJson,
  foundationDate: emptyJsonObjectFromJson,
  nameCode: text,
  disabled: flag,
  national: flag,
  type: integer,
  id: integer,
  country: teamDetailsCountryFromJson,
  fullName: text,
  teamColors: teamDetailsColorsFromJson,
  foundationDateTimestamp: integer,
})
export type TeamDetails = RecordOf<typeof teamDetailsFromJson>

/** What the families of the smaller team records test and do not keep. */
const testedInSmallTeams = {
  slug: text,
  gender: text,
  userCount: integer,
  nameCode: text,
  disabled: flag,
  national: flag,
  type: integer,
}

export const standingsTeamFromJson = record(
  { name: text, shortName: text, id: integer },
  testedInSmallTeams,
)
export type StandingsTeam = RecordOf<typeof standingsTeamFromJson>

export const playerDetailsTeamFromJson = record(
  { id: integer },
  {
    ...testedInSmallTeams,
    name: text,
    shortName: text,
    tournament: statisticsTournamentFromJson,
    primaryUniqueTournament: statisticsUniqueTournamentFromJson,
    country: playerCountryFromJson,
  },
)
export type PlayerDetailsTeam = RecordOf<typeof playerDetailsTeamFromJson>

/** A team that is new in a season. */
export const newcomerTeamFromJson = record(
  { name: text, shortName: text, id: integer },
  {
    ...testedInSmallTeams,
    sport: newcomerTeamSportFromJson,
    teamColors: newcomerTeamColorsFromJson,
  },
)
export type NewcomerTeam = RecordOf<typeof newcomerTeamFromJson>
