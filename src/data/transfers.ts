import { answerTo } from './answerTo'
import { integer, keyOf, listOf, type RecordOf, record, text, timestamp } from './record'
import { marketValueFromJson } from './records/player'
import { path } from './request'

const transferTeamFromJson = record({ id: integer, name: text })

/** A player's move from one club to another, as clubs and players list it. */
const transferFromJson = record(
  {
    player: record({ id: integer, name: text, shortName: text, position: text }),
    transferFrom: transferTeamFromJson,
    transferTo: transferTeamFromJson,
    fromTeamName: text,
    toTeamName: text,
    /** Ready to be shown: a sum, "Free", "Loan". */
    transferFeeDescription: text,
    transferDateTimestamp: timestamp,
  },
  { type: integer, transferFee: integer, transferFeeRaw: marketValueFromJson },
)
export type Transfer = RecordOf<typeof transferFromJson>

const teamTransfersFromJson = record({
  transfersIn: listOf(transferFromJson),
  transfersOut: listOf(transferFromJson),
})

/** Who came to a team and who left it, the latest first. */
export const teamTransfers = (id: number) =>
  answerTo(path`/team/${id}/transfers`, teamTransfersFromJson)

/** The moves of a player, the latest first. */
export const playerTransfers = (id: number) =>
  answerTo(path`/player/${id}/transfer-history`, (body) =>
    keyOf(body, 'transferHistory', listOf(transferFromJson)),
  )
