import { matchPart } from './matchPart'
import { flag, integer, keyOf, listOf, type Reader, type RecordOf, record, text } from './record'
import type { Event } from './records/event'
import { path } from './request'

const personFromJson = record({ id: integer, name: text, shortName: text })
export type IncidentPerson = RecordOf<typeof personFromJson>

const readIncident = record({
  incidentType: text,
  incidentClass: text,
  /** See `isOfHome`. */
  isHome: flag,
  time: integer,
  addedTime: integer,
  player: personFromJson,
  /** The name on a card, also of somebody who is no player. */
  playerName: text,
  /** Who got a card when it wasn't a player. */
  manager: personFromJson,
  reason: text,
  assist1: personFromJson,
  playerIn: personFromJson,
  playerOut: personFromJson,
  homeScore: integer,
  awayScore: integer,
  confirmed: flag,
  /** Minutes added to a half. */
  length: integer,
  text,
  isLive: flag,
})
export type Incident = RecordOf<typeof readIncident>

/** One odd incident is left without contents; it doesn't cost the reader all the others. */
export const incidentFromJson: Reader<Incident> = (json) => {
  try {
    return readIncident(json)
  } catch (error) {
    console.debug(`Incident left out: ${error}`)
    return readIncident({})
  }
}

/** An incident that names no side counts for the home team. */
export const isOfHome = ({ isHome }: Incident) => isHome !== false

/** Sends its player off. Any other card is a booking, also one that names no class. */
export const isRedCard = ({ incidentType, incidentClass }: Incident) =>
  incidentType === 'card' && (incidentClass === 'red' || incidentClass === 'yellowRed')

/** What happened in a match, in the order in which the service tells it. */
export const incidents = (event: Event) =>
  matchPart(event, path`/event/${event.id}/incidents`, (body) =>
    keyOf(body, 'incidents', listOf(incidentFromJson)),
  )
