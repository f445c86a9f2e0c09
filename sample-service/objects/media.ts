import type { Match } from '../world/match'
import { resultOf } from '../world/result'

/** The best moments of a match that is over. */
export function highlightsObject(match: Match, origin: string) {
  const { id, home, away, start, season } = match
  const { homeGoals, awayGoals, end } = resultOf(match)
  const title = `${home.shortName} ${homeGoals}-${awayGoals} ${away.shortName}`
  const page = `/video/${id}`
  return {
    id,
    title,
    subtitle: `${season.competition.name} ${season.year}`,
    url: `${origin}${page}?title=${encodeURIComponent(title)}`,
    thumbnailUrl: `${origin}/th?id=${encodeURIComponent(page)}&w=350&h=250`,
    createdAtTimestamp: start + end,
  }
}
