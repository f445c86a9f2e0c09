import type { LineupPlayer, TeamLineup } from '../../../../data/lineups'

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** The lines in front of the goalkeeper: what the formation says, or four players in each. */
function linesOf(formation: string | null, players: number): number[] {
  const lines = (formation ?? '').split('-').map(Number)
  const isGood = lines.every((line) => Number.isInteger(line) && line > 0)
  if (isGood && sum(lines) === players) return lines
  return Array.from({ length: Math.ceil(players / 4) }, () => 4)
}

/** Who begins, in rows from the goalkeeper to the attack. Everybody has a place. */
export function startingRows({ players, formation }: TeamLineup): LineupPlayer[][] {
  const starters = players.filter(({ substitute }) => !substitute)
  let placed = 0
  return [1, ...linesOf(formation, starters.length - 1)].map((line) => {
    placed += line
    return starters.slice(placed - line, placed)
  })
}
