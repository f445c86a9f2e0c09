import { answerTo } from './answerTo'
import {
  anyList,
  anyText,
  flag,
  integer,
  type JsonObject,
  keyOf,
  listOf,
  looseRecord,
  mapOf,
  optional,
  type RecordOf,
  record,
  required,
  text,
  timestamp,
} from './record'
import { statisticsFromJson, topPlayersFromJson } from './records/statistics'
import { testedInSmallTeams } from './records/team'
import { path } from './request'

/** One season of a competition. */
export interface CompetitionSeason {
  competitionId: number
  seasonId: number
}

export const seasonPath = ({ competitionId, seasonId }: CompetitionSeason) =>
  path`/unique-tournament/${competitionId}/season/${seasonId}`

const ofSeason =
  <T>(place: string, read: (body: JsonObject) => T) =>
  (season: CompetitionSeason) =>
    answerTo(`${seasonPath(season)}/${place}`, read)

/** Where the pages of a season's matches are. */
export const seasonMatchesPath = (season: CompetitionSeason) => `${seasonPath(season)}/events`

/** A team that is new in a season. */
export const newcomerTeamFromJson = record(
  { name: text, shortName: text, id: integer },
  {
    ...testedInSmallTeams,
    sport: record({ id: integer }, { name: text, slug: text }),
    teamColors: record({}, { primary: text, secondary: text, text }),
  },
)

/** Totals over the matches of one season, and the teams that are new in it. */
export const seasonInfoFromJson = record(
  {
    goals: integer,
    homeTeamWins: integer,
    awayTeamWins: integer,
    draws: integer,
    yellowCards: integer,
    redCards: integer,
    newcomersUpperDivision: optional(listOf(newcomerTeamFromJson)),
    newcomersLowerDivision: optional(listOf(newcomerTeamFromJson)),
    id: integer,
  },
  { newcomersOther: anyList, numberOfCompetitors: integer, hostCountries: anyList },
)
export type SeasonInfo = RecordOf<typeof seasonInfoFromJson>

export const seasonInfo = ofSeason('info', (body) => keyOf(body, 'info', seasonInfoFromJson))

export const seasonTopPlayers = ofSeason('top-players/overall', (body) =>
  keyOf(body, 'topPlayers', topPlayersFromJson),
)

const topTeamFromJson = record({
  team: required(record({ id: integer, name: text, shortName: text })),
  statistics: required(statisticsFromJson),
})

/** The best teams, the best first, by the key of what they are best in. */
export const seasonTopTeams = ofSeason('top-teams/overall', (body) =>
  keyOf(body, 'topTeams', mapOf(listOf(topTeamFromJson))),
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
  createdAtTimestamp: timestamp,
})
export type PlayedRound = RecordOf<typeof roundFromJson>

/** The rounds that have a team of the week, the latest first. */
export const teamOfTheWeekRounds = ofSeason('team-of-the-week/rounds', (body) =>
  keyOf(body, 'rounds', listOf(roundFromJson)),
)

const bestPlayerFromJson = looseRecord({
  player: looseRecord({ id: integer, name: text, shortName: text, jerseyNumber: anyText }),
  team: record({ id: integer }),
  /** Such as "8.4". */
  rating: anyText,
})
const teamOfTheWeekFromJson = record({
  /** Such as "4-3-3". */
  formation: text,
  /** The goalkeeper first, then from the defence to the attack. */
  players: listOf(bestPlayerFromJson),
})

export const teamOfTheWeek = (season: CompetitionSeason, roundId: number) =>
  answerTo(`${seasonPath(season)}${path`/team-of-the-week/${roundId}`}`, teamOfTheWeekFromJson)
