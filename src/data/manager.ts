import { answerTo, refresh } from './answerTo'
import { integer, keyOf, listOf, type RecordOf, record, text, timestamp } from './record'
import { standingsTeamFromJson } from './records/team'
import { path } from './request'

const alpha2FromJson = record({ alpha2: text })

const managerDetailsFromJson = record({
  id: integer,
  name: text,
  shortName: text,
  dateOfBirthTimestamp: timestamp,
  country: alpha2FromJson,
  nationality: text,
  preferredFormation: text,
  performance: record({
    total: integer,
    wins: integer,
    draws: integer,
    losses: integer,
    goalsScored: integer,
    goalsConceded: integer,
  }),
  /** His present team first; none while he has no team. */
  teams: listOf(record({ id: integer, name: text, category: alpha2FromJson })),
})
export type ManagerDetails = RecordOf<typeof managerDetailsFromJson>

const careerItemFromJson = record({
  team: standingsTeamFromJson,
  performance: record(
    { total: integer, wins: integer, draws: integer, losses: integer },
    { totalPoints: integer },
  ),
  startTimestamp: timestamp,
  /** Missing while he is still there. */
  endTimestamp: timestamp,
})
export type ManagerCareerEntry = RecordOf<typeof careerItemFromJson>

/** All that there is to say of a manager himself. */
export const managerDetails = (id: number) =>
  answerTo(path`/manager/${id}`, (body) => keyOf(body, 'manager', managerDetailsFromJson))

/** The teams that a manager has had, the latest first. */
export const managerCareer = (id: number) =>
  answerTo(path`/manager/${id}/career-history`, (body) =>
    keyOf(body, 'careerHistory', listOf(careerItemFromJson)),
  )

/** Asks anew for everything on the page of a manager. */
export const refreshManager = (id: number) => refresh(path`/manager/${id}`)
