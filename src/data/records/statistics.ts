import { anyObject, integer, listOf, mapOf, type Reader, record, required, text } from '../record'

/** Figures of a season by their keys; what isn't a number counts as missing. */
export type Statistics = Readonly<Record<string, number | undefined>>

export const statisticsFromJson: Reader<Statistics> = (json) =>
  Object.fromEntries(
    Object.entries(anyObject(json)).filter(([, value]) => Number.isFinite(value)),
  ) as Statistics

const topPlayerFromJson = record({
  player: required(record({ id: integer, name: text, shortName: text, position: text })),
  team: record({ id: integer }),
  statistics: required(statisticsFromJson),
})

/** The best players of a season, the best first, by the key of what they are best in. */
export const topPlayersFromJson = mapOf(listOf(topPlayerFromJson))
export type TopPlayers = ReturnType<typeof topPlayersFromJson>
