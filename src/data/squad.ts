import { answerTo } from './answerTo'
import {
  flag,
  integer,
  keyOf,
  listOf,
  type RecordOf,
  record,
  required,
  text,
  timestamp,
} from './record'
import { marketValueFromJson } from './records/player'
import { testedInSmallTeams } from './records/team'
import { path } from './request'

// Of all that a player's team belongs to, only its own id is kept.

const countryFromJson = record({ alpha2: text }, { name: text })

const categoryFromJson = record(
  { id: integer },
  { name: text, slug: text, flag: text, alpha2: text },
)

const uniqueTournamentFromJson = record(
  { id: integer },
  {
    name: text,
    slug: text,
    primaryColorHex: text,
    secondaryColorHex: text,
    category: categoryFromJson,
    userCount: integer,
    displayInverseHomeAwayTeams: flag,
  },
)

const tournamentFromJson = record(
  { id: integer },
  {
    name: text,
    slug: text,
    category: categoryFromJson,
    uniqueTournament: uniqueTournamentFromJson,
    priority: integer,
  },
)

export const squadPlayerTeamFromJson = record(
  { id: integer },
  {
    ...testedInSmallTeams,
    name: text,
    shortName: text,
    tournament: tournamentFromJson,
    primaryUniqueTournament: uniqueTournamentFromJson,
    country: countryFromJson,
  },
)

/** A player in the squad of a team. */
export const squadPlayerFromJson = record(
  {
    id: required(integer),
    name: text,
    shortName: text,
    team: squadPlayerTeamFromJson,
    position: text,
    jerseyNumber: text,
    country: countryFromJson,
    shirtNumber: integer,
    dateOfBirthTimestamp: timestamp,
    contractUntilTimestamp: timestamp,
    proposedMarketValue: integer,
  },
  {
    slug: text,
    height: integer,
    preferredFoot: text,
    retired: flag,
    userCount: integer,
    deceased: flag,
    proposedMarketValueRaw: marketValueFromJson,
  },
)
export type SquadPlayer = RecordOf<typeof squadPlayerFromJson>

const squadFromJson = listOf(record({ player: required(squadPlayerFromJson) }))

/** The players of a team. */
export const teamSquad = (id: number) =>
  answerTo(path`/team/${id}/players`, (body) =>
    keyOf(body, 'players', squadFromJson).map(({ player }) => player),
  )
