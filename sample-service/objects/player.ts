import { clubOf, type Player } from '../world/players'
import { countryObject, shortTeam } from './team'

export const shortPlayer = ({ id, name, shortName, position }: Player) => ({
  id,
  name,
  shortName,
  position,
})

export const playerObject = (player: Player, now: number) => ({
  ...shortPlayer(player),
  firstName: player.firstName,
  lastName: player.lastName,
  jerseyNumber: player.number?.toString(),
  shirtNumber: player.number,
  team: shortTeam(clubOf(player, now)),
  country: countryObject(player.country),
  height: player.height,
  preferredFoot: player.foot,
  dateOfBirthTimestamp: player.born,
  contractUntilTimestamp: player.contractUntil,
  proposedMarketValue: player.value,
  proposedMarketValueRaw: { value: player.value, currency: 'EUR' },
  retired: false,
})
