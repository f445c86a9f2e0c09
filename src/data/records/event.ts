import {
  flag,
  integer,
  type JsonObject,
  keyOf,
  listOf,
  mapOf,
  type Reader,
  type RecordOf,
  real,
  record,
  required,
  text,
  timestamp,
} from '../record'
import { countryFromJson, sportFromJson, tournamentFromJson } from './competition'
import type { PlayerStatistics } from './player'
import { seasonFromJson } from './season'
import { eventTeamFromJson } from './team'
import { venueFromJson } from './venue'

const roundInfoFromJson = record(
  { round: integer, name: text },
  { slug: text, cupRoundType: integer },
)

const eventStatusFromJson = record({ description: text, type: text }, { code: integer })

/** One side's score; `display` is the number to show. */
const scoreFromJson = record(
  { current: integer, display: integer, penalties: integer },
  { period1: integer, period2: integer, normaltime: integer },
)

const eventTimeFromJson = record(
  { currentPeriodStartTimestamp: timestamp },
  { injuryTime1: integer, injuryTime2: integer },
)

/** No match began with the year 1970: 0 stands for an unknown kick-off. */
const kickOffFromJson: typeof timestamp = (json) => timestamp(json) || null

/** Only its presence counts: without it, a live match has no minute to show. */
const eventStatusTimeFromJson = record(
  {},
  { prefix: text, initial: integer, max: integer, timestamp: integer, extra: integer },
)

const eventChangesFromJson = record({}, { changeTimestamp: integer })

const refereeFromJson = record(
  { name: text, id: integer, country: countryFromJson },
  {
    slug: text,
    yellowCards: integer,
    redCards: integer,
    yellowRedCards: integer,
    games: integer,
    sport: sportFromJson,
  },
)

const matchFromJson = record(
  {
    tournament: tournamentFromJson,
    season: seasonFromJson,
    roundInfo: roundInfoFromJson,
    customId: text,
    status: eventStatusFromJson,
    /** 1: home, 2: away, anything else: nobody. */
    winnerCode: integer,
    homeTeam: eventTeamFromJson,
    awayTeam: eventTeamFromJson,
    homeScore: scoreFromJson,
    awayScore: scoreFromJson,
    time: eventTimeFromJson,
    statusTime: eventStatusTimeFromJson,
    id: required(integer),
    startTimestamp: kickOffFromJson,
    homeRedCards: integer,
    awayRedCards: integer,
    points: real,
    playerTeam: integer,
    venue: venueFromJson,
    referee: refereeFromJson,
  },
  {
    changes: eventChangesFromJson,
    hasGlobalHighlights: flag,
    detailId: integer,
    crowdsourcingDataDisplayEnabled: flag,
    defaultPeriodCount: integer,
    defaultPeriodLength: integer,
    slug: text,
    finalResultOnly: flag,
    fanRatingEvent: flag,
    showTotoPromo: flag,
  },
)

/**
 * A match. Lists about one team or one player add what belongs to it, in a copy:
 * `{ ...event, points: 7.2, playerStatistics, playerTeam: 17 }`.
 */
export type Event = RecordOf<typeof matchFromJson> & {
  readonly playerStatistics?: PlayerStatistics | null
}
export const eventFromJson: Reader<Event> = matchFromJson

/** Every answer that lists matches has them under this key. */
export const eventsOf = (body: JsonObject) => keyOf(body, 'events', listOf(eventFromJson))

/** The last matches of each team, by its id. */
export const teamEventsFromJson = mapOf(listOf(eventFromJson))
export type TeamEvents = ReturnType<typeof teamEventsFromJson>

/** A list in which no match comes twice: its first place counts. */
export function eachOnce(events: readonly Event[]): Event[] {
  const seen = new Set<number>()
  return events.filter(({ id }) => !seen.has(id) && seen.add(id))
}

/** The ball rolls, or it is half-time. */
export const isLive = ({ status }: Event) => status?.type === 'inprogress'

/**
 * How far a match has come. One that is interrupted goes on later, one that is delayed begins later;
 * null stands for a match that isn't played, or not on that day.
 */
export function phaseOf({ status, homeScore }: Event): 'coming' | 'running' | 'over' | null {
  switch (status?.type) {
    case 'notstarted':
      return 'coming'
    case 'inprogress':
      return 'running'
    case 'finished':
      return 'over'
    case 'delayed':
    case 'interrupted':
    case 'suspended':
      return homeScore?.display == null ? 'coming' : 'running'
    default:
      return null
  }
}

/** Only then does a match have a score, incidents and statistics. */
export const hasBegun = (event: Event) => {
  const phase = phaseOf(event)
  return phase === 'running' || phase === 'over'
}
