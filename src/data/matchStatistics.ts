import { matchPart } from './matchPart'
import { keyOf, listOf, type RecordOf, real, record, text } from './record'
import type { Event } from './records/event'
import { path } from './request'

const statisticFromJson = record({
  name: text,
  /** What to show for each side, such as "54%" or "24/43 (56%)". */
  home: text,
  away: text,
  homeValue: real,
  awayValue: real,
})
export type Statistic = RecordOf<typeof statisticFromJson>

const statisticsGroupFromJson = record({
  groupName: text,
  statisticsItems: listOf(statisticFromJson),
})

const statisticsPeriodFromJson = record({
  /** "All", or the name of a half. */
  period: text,
  groups: listOf(statisticsGroupFromJson),
})
export type StatisticsPeriod = RecordOf<typeof statisticsPeriodFromJson>

/** The figures of a match that runs or is over, for the whole of it and for each half. */
export const matchStatistics = (event: Event) =>
  matchPart(event, path`/event/${event.id}/statistics`, (body) =>
    keyOf(body, 'statistics', listOf(statisticsPeriodFromJson)),
  )
