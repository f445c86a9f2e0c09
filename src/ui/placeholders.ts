import competition from '#/assets/placeholders/competition.svg'
import player from '#/assets/placeholders/player.svg'
import team from '#/assets/placeholders/team.svg'
import flag from '#/assets/regions/international.svg'

/** What stands in for a picture that is missing, late or broken. */
export const placeholders = { team, player, competition, flag }
export type PlaceholderKind = keyof typeof placeholders
