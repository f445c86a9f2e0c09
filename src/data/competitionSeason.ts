import { answerTo } from './answerTo'
import { topTeamsFromJson } from './competitionTopTeams'
import {
  flag,
  integer,
  type JsonObject,
  keyOf,
  listOf,
  mapOf,
  type RecordOf,
  record,
  required,
  text,
} from './record'
import { seasonInfoFromJson } from './records/season'
import { standingsRowsFromJson } from './records/standings'
import { path } from './request'
import { type StandingsKind, teamEventsFromJson } from './standings'
import { topPlayersFromJson } from './topPlayers'

/** One season of a competition. */
export interface CompetitionSeason {
  competitionId: number
  seasonId: number
}

const pathOf = ({ competitionId, seasonId }: CompetitionSeason) =>
  path`/unique-tournament/${competitionId}/season/${seasonId}`

const ofSeason =
  <T>(place: string, read: (body: JsonObject) => T) =>
  (season: CompetitionSeason) =>
    answerTo(`${pathOf(season)}/${place}`, read)

/** Where the pages of a season's matches are. */
export const seasonMatchesPath = (season: CompetitionSeason) => `${pathOf(season)}/events`

export const seasonInfo = ofSeason('info', (body) => keyOf(body, 'info', seasonInfoFromJson))

export const seasonTopPlayers = ofSeason('top-players/overall', (body) =>
  keyOf(body, 'topPlayers', topPlayersFromJson),
)

export const seasonTopTeams = ofSeason('top-teams/overall', (body) =>
  keyOf(body, 'topTeams', topTeamsFromJson),
)

const followedPlayerFromJson = record({
  player: required(record({ id: integer, name: text, shortName: text })),
  team: record({ id: integer }),
})
/** The players that most people follow. */
export const popularPlayers = ofSeason('top-followed-players', (body) =>
  keyOf(body, 'topFollowedPlayers', listOf(followedPlayerFromJson)),
)

const seasonTeamFromJson = record({ id: integer, name: text, disabled: flag, national: flag })

/** Who takes part. A team that is no more is left out, unless it is a national one. */
export const seasonTeams = ofSeason('teams', (body) =>
  keyOf(body, 'teams', listOf(seasonTeamFromJson)).filter(
    ({ disabled, national }) => disabled === false || national,
  ),
)

const roundFromJson = record({
  id: required(integer),
  roundName: text,
  createdAtTimestamp: integer,
})
export type PlayedRound = RecordOf<typeof roundFromJson>

/** The rounds that have a team of the week, the latest first. */
export const teamOfTheWeekRounds = ofSeason('team-of-the-week/rounds', (body) =>
  keyOf(body, 'rounds', listOf(roundFromJson)),
)

const bestPlayerFromJson = record({
  player: record({ id: integer, name: text, shortName: text, jerseyNumber: text }),
  team: record({ id: integer }),
  /** Such as "8.4". */
  rating: text,
})
const teamOfTheWeekFromJson = record({
  /** Such as "4-3-3". */
  formation: text,
  /** The goalkeeper first, then from the defence to the attack. */
  players: listOf(bestPlayerFromJson),
})

export const teamOfTheWeek = (season: CompetitionSeason, roundId: number) =>
  answerTo(`${pathOf(season)}${path`/team-of-the-week/${roundId}`}`, teamOfTheWeekFromJson)

const standingsGroupFromJson = record({
  name: text,
  tournament: record({ id: integer }),
  rows: required(standingsRowsFromJson),
})

/** The table of a league, or one for each group of a cup. */
export const groupStandings = (season: CompetitionSeason, kind: StandingsKind) => ({
  ...answerTo(`${pathOf(season)}/standings/${kind}`, (body) =>
    keyOf(body, 'standings', listOf(standingsGroupFromJson)),
  ),
  staleTime: 0,
})

/** The last matches of each team, by the id of the group's tournament and the team's own. */
export const groupTeamEvents = ofSeason('team-events/total', (body) =>
  keyOf(body, 'tournamentTeamEvents', mapOf(teamEventsFromJson)),
)
