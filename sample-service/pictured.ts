import type { PictureWorld } from './pictures'
import { competitionOf } from './world/competitions'
import { ownTeamId } from './world/known-clubs'
import { managerWithId } from './world/managers'
import { settled } from './world/moves'
import { playerOf } from './world/squads'
import { teamOf } from './world/teams'

/** Everything that has a picture. */
export const pictured: PictureWorld = {
  teamOf(id) {
    const team = teamOf(id)
    if (!team) return null
    const { name, primary, secondary, national, country } = team
    // The own team wears its tree, not a flag.
    const hasFlag = national && id !== ownTeamId
    return { name, primary, secondary, ...(hasFlag && { alpha2: country.alpha2 }) }
  },
  uniqueTournamentOf: (id) => competitionOf(id) ?? null,
  playerOf(id) {
    const player = playerOf(id, settled)
    if (!player) return null
    const { primary, secondary } = player.home
    return { name: player.name, primary, secondary }
  },
  managerOf: managerWithId,
}
