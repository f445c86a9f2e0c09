import type { PlayerSeason, PlayerStatistics } from '../world/player-statistics'
import type { TeamSeason } from '../world/team-statistics'
import { shortPlayer } from './player'

/** How many a list names. */
const length = 20

/** Those with the highest score, best first; nobody is listed for nothing. */
function best<T>(all: T[], score: (each: T) => number): T[] {
  return all
    .map((each) => ({ each, score: score(each) }))
    .filter((entry) => entry.score !== 0)
    .sort((a, b) => b.score - a.score)
    .slice(0, length)
    .map(({ each }) => each)
}

/** Lists by category, without those that fewer than three have a place in. */
function listsOf<T, E>(
  categories: Record<string, (each: T) => number>,
  entriesOf: (category: string, score: (each: T) => number) => E[],
) {
  const lists = Object.entries(categories).map(([category, score]) => [
    category,
    entriesOf(category, score),
  ])
  return Object.fromEntries(lists.filter(([, entries]) => entries.length >= 3))
}
