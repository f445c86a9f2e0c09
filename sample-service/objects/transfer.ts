import type { Transfer } from '../world/transfers'
import { shortPlayer } from './player'
import { shortTeam } from './team'

const amount = new Intl.NumberFormat('en', { notation: 'compact', maximumSignificantDigits: 2 })

export const transferObject = ({ id, player, from, to, at, fee }: Transfer) => ({
  id,
  player: shortPlayer(player),
  transferFrom: shortTeam(from),
  transferTo: shortTeam(to),
  fromTeamName: from.name,
  toTeamName: to.name,
  transferFee: fee,
  transferFeeDescription: fee > 0 ? `${amount.format(fee)} €` : 'Free',
  transferFeeRaw: { value: fee, currency: 'EUR' },
  transferDateTimestamp: at,
})
