import { answerTo, refresh } from './answerTo'
import { keyOf } from './record'
import { teamDetailsFromJson } from './records/team'
import { path } from './request'

/** All that there is to say of a team itself. */
export const teamDetails = (id: number) =>
  answerTo(path`/team/${id}`, (body) => keyOf(body, 'team', teamDetailsFromJson))

/** Where the pages of a team's matches are. */
export const teamMatchesPath = (id: number) => path`/team/${id}/events`

/** Asks anew for everything on the page of a team. */
export const refreshTeam = (id: number) => refresh(path`/team/${id}`)
