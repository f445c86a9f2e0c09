import { answerTo, refresh } from './answerTo'
import { keyOf, listOf } from './record'
import { seasonFromJson } from './records/season'
import { path } from './request'

/** The seasons of a competition, the newest first. */
export const competitionSeasons = (id: number) =>
  answerTo(path`/unique-tournament/${id}/seasons`, (body) =>
    keyOf(body, 'seasons', listOf(seasonFromJson)),
  )

/** Where the pages of a season's matches are. */
export const seasonMatchesPath = (id: number, seasonId: number) =>
  path`/unique-tournament/${id}/season/${seasonId}/events`

/** Asks anew for everything on the page of a competition. */
export const refreshCompetition = (id: number) => refresh(path`/unique-tournament/${id}`)
