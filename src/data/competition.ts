import { answerTo, refresh } from './answerTo'
import { matchesRefresh } from './event'
import { integer, keyOf, listOf, type RecordOf, record, required, text, timestamp } from './record'
import { countryFromJson, uniqueTournamentFromJson } from './records/competition'
import { eventFromJson } from './records/event'
import { mediaOf } from './records/media'
import { path } from './request'

const winnerFromJson = record({
  id: integer,
  name: text,
  country: countryFromJson,
})

const competitionFromJson = record({
  name: text,
  category: record({ name: text, alpha2: text, flag: text }),
  /** The first and the last day of its newest season. */
  startDateTimestamp: timestamp,
  endDateTimestamp: timestamp,
  titleHolder: winnerFromJson,
  titleHolderTitles: integer,
  mostTitlesTeams: listOf(winnerFromJson),
  mostTitles: integer,
  upperDivisions: listOf(uniqueTournamentFromJson),
  lowerDivisions: listOf(uniqueTournamentFromJson),
  linkedUniqueTournaments: listOf(uniqueTournamentFromJson),
})
export type Competition = RecordOf<typeof competitionFromJson>

/** What there is to say of a competition itself. */
export const competitionDetails = (id: number) =>
  answerTo(path`/unique-tournament/${id}`, (body) =>
    keyOf(body, 'uniqueTournament', competitionFromJson),
  )

const seasonFromJson = record({ id: required(integer), year: text })

/** The seasons of a competition, the newest first. */
export const competitionSeasons = (id: number) =>
  answerTo(path`/unique-tournament/${id}/seasons`, (body) =>
    keyOf(body, 'seasons', listOf(seasonFromJson)),
  )

/** Its last, present and next matches, in the order of time. */
export const featuredMatches = (id: number) => ({
  ...answerTo(path`/unique-tournament/${id}/featured-events`, (body) =>
    keyOf(body, 'featuredEvents', listOf(eventFromJson)),
  ),
  staleTime: 0,
  ...matchesRefresh,
})

export const competitionMedia = (id: number) =>
  answerTo(path`/unique-tournament/${id}/media`, mediaOf)

/** Asks anew for everything on the page of a competition. */
export const refreshCompetition = (id: number) => refresh(path`/unique-tournament/${id}`, '/news')
