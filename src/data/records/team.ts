import { anyList, flag, integer, type RecordOf, record, required, text, timestamp } from '../record'
import {
  countryFromJson,
  emptyJsonObjectFromJson,
  nestedCategoryFromJson,
  nestedTournamentFromJson,
  nestedUniqueTournamentFromJson,
  sportFromJson,
  teamDetailsTournamentFromJson,
  teamDetailsUniqueTournamentFromJson,
} from './competition'
import { venueFromJson } from './venue'

/** Colours as "#rrggbb". */
export const teamColorsFromJson = record({ primary: text, secondary: text, text })

const eventTeamManagerFromJson = record(
  { name: text, id: integer, country: countryFromJson },
  { slug: text, shortName: text },
)
export type EventTeamManager = RecordOf<typeof eventTeamManagerFromJson>

export const managerFromJson = record({
  name: text,
  slug: text,
  shortName: text,
  id: integer,
  country: countryFromJson,
})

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
  sport: sportFromJson,
  tournament: nestedTournamentFromJson,
  primaryUniqueTournament: nestedUniqueTournamentFromJson,
  userCount: integer,
  nameCode: text,
  disabled: flag,
  national: flag,
  type: integer,
  id: integer,
  country: countryFromJson,
  teamColors: teamColorsFromJson,
})

/** All that the page of a team shows. */
export const teamDetailsFromJson = record({
  name: text,
  slug: text,
  shortName: text,
  gender: text,
  sport: sportFromJson,
  category: nestedCategoryFromJson,
  tournament: teamDetailsTournamentFromJson,
  primaryUniqueTournament: teamDetailsUniqueTournamentFromJson,
  userCount: integer,
  manager: managerFromJson,
  venue: venueFromJson,
  foundationDate: emptyJsonObjectFromJson,
  nameCode: text,
  disabled: flag,
  national: flag,
  type: integer,
  id: integer,
  country: countryFromJson,
  fullName: text,
  teamColors: teamColorsFromJson,
  foundationDateTimestamp: timestamp,
})
export type TeamDetails = RecordOf<typeof teamDetailsFromJson>

/** What the families of the smaller team records test and do not keep. */
export const testedInSmallTeams = {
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
