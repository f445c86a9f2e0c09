/*
 * Draws the groups of a season and pairs the teams of a group for any round, by arithmetic on the
 * round number alone.
 */
import { Random } from './random'
import { remember } from './remember'
import type { Season } from './seasons'
import type { Team } from './teams'

export type Pair = [home: Team, away: Team]

/** The teams of each group. */
export const groupsOf = remember(({ id, competition }: Season): Team[][] => {
  const { teams, groups } = competition
  const drawn = new Random('draw', id).shuffled(teams)
  const size = teams.length / groups
  return Array.from({ length: groups }, (_, group) => drawn.slice(group * size, (group + 1) * size))
})

/** Everybody meets everybody: one stays, the others move on by a place each round. */
export function pairsOfRound(teams: Team[], round: number): Pair[] {
  // An odd number of teams gets an empty last place, and whoever meets it has no match that round.
  const size = teams.length + (teams.length % 2)
  const moving = size - 1
  const turn = round % moving
  const isReturn = Math.floor(round / moving) % 2 === 1
  const pairs: Pair[] = []
  for (let i = 0; i < size / 2; i++) {
    const one = teams[(turn + i) % moving]
    const other = teams[i === 0 ? moving : (turn + moving - i) % moving]
    if (!one || !other) continue
    // Four teams meet as 0-3 and 2-1 in round 0; round 3 repeats these pairs with the sides
    // changed.
    const swap = (i === 0 ? turn % 2 === 1 : i % 2 === 1) !== isReturn
    pairs.push(swap ? [other, one] : [one, other])
  }
  return pairs
}
