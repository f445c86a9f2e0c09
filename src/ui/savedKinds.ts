import type { SavedKind } from '#/storage/savedList'
import { CompetitionLogo, PlayerPhoto, TeamCrest } from './Picture'

/** The page and the picture of each kind of thing that the user keeps. */
export const savedKinds = {
  team: { page: 'team', Picture: TeamCrest },
  player: { page: 'player', Picture: PlayerPhoto },
  uniqueTournament: { page: 'competition', Picture: CompetitionLogo },
} as const satisfies Record<SavedKind, object>
