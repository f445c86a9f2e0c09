import { quietTimeOf } from './event'
import { matchPart } from './matchPart'
import {
  anyList,
  anyText,
  flag,
  integer,
  listOf,
  looseRecord,
  optional,
  type RecordOf,
  real,
  record,
  text,
} from './record'
import { type Event, phaseOf } from './records/event'
import { periods } from './refreshEvery'
import { path } from './request'

const lineupPersonFromJson = looseRecord({ name: text, shortName: text, id: integer })

const lineupPlayerFromJson = looseRecord({
  player: lineupPersonFromJson,
  jerseyNumber: anyText,
  captain: flag,
  /** See `isSubstitute`. */
  substitute: flag,
  /** His average so far, before the match; `statistics` follow when he plays. */
  avgRating: real,
  statistics: looseRecord({
    rating: real,
    goals: integer,
    penaltyWon: integer,
    minutesPlayed: integer,
  }),
})
export type LineupPlayer = RecordOf<typeof lineupPlayerFromJson>

const missingPlayerFromJson = record({ player: lineupPersonFromJson, type: text, reason: integer })
export type MissingPlayer = RecordOf<typeof missingPlayerFromJson>

const shirtFromJson = record({}, { primary: text, number: text, outline: text, fancyNumber: text })

const teamLineupFromJson = record(
  {
    /** The starters from the goalkeeper to the attack, then the substitutes. */
    players: listOf(lineupPlayerFromJson),
    /** The lines before the goalkeeper, such as "4-2-3-1". */
    formation: text,
    missingPlayers: optional(listOf(missingPlayerFromJson)),
  },
  { supportStaff: anyList, playerColor: shirtFromJson, goalkeeperColor: shirtFromJson },
)
export type TeamLineup = RecordOf<typeof teamLineupFromJson>

/** Of whom nobody knows it, his place in the line-up tells. */
export const isSubstitute = ({ substitute }: LineupPlayer, place: number) =>
  substitute ?? place >= 11

export const lineupsFromJson = record(
  { home: teamLineupFromJson, away: teamLineupFromJson },
  { confirmed: flag },
)
export type Lineups = RecordOf<typeof lineupsFromJson>

/**
 * Who plays for both teams. Until the teams name their players there is no answer; they do so in the
 * hour before the match.
 */
export const lineups = (event: Event) => ({
  ...matchPart(event, path`/event/${event.id}/lineups`, lineupsFromJson),
  ...(phaseOf(event) === 'coming' && {
    refetchInterval: () => quietTimeOf([event]) || periods.lineups,
  }),
})
