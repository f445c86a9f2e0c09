import type { Competition } from './competitions'
import { winnerOf } from './knock-out'
import { matchesOfRound } from './matches'
import { Random } from './random'
import { remember } from './remember'
import { type Season, seasonsOf } from './seasons'
import { stagesOf } from './stages'
import { standingsOf } from './standings'
import type { Team } from './teams'
import { startOfWeek } from './time'

/** Who wins a season in the end: the final, or the league. */
const championOf = remember((season: Season): Team | undefined => {
  const { competition, weeks } = season
  const [final] = competition.qualifiers > 0 ? matchesOfRound(season, weeks.length - 1) : []
  if (final) return winnerOf(final)
  const [league] = stagesOf(competition)
  return league && standingsOf(season, league, Number.POSITIVE_INFINITY)[0]?.team
})

interface Honours {
  /** The last champion. */
  holder: Team | undefined
  /** How often each team has won. */
  titles: Map<Team, number>
}

/** Past seasons that can be looked up count as they ended; before them the strong won more. */
export function honoursOf(competition: Competition, now: number): Honours {
  const champions = seasonsOf(competition, now)
    .filter(({ weeks }) => startOfWeek((weeks.at(-1) ?? 0) + 1) <= now)
    .map(championOf)
  const titles = new Map(
    competition.teams.map((team) => {
      const earlier = new Random('titles', competition.id, team.id).next() ** 4 * team.strength * 25
      return [team, Math.floor(earlier) + champions.filter((champion) => champion === team).length]
    }),
  )
  return { holder: champions[0], titles }
}
