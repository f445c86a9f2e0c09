const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** The lines in front of the goalkeeper, if the formation places exactly that many players. */
export function linesOf(formation: string | null | undefined, players: number): number[] | null {
  const lines = (formation ?? '').split('-').map(Number)
  const isGood = lines.every((line) => Number.isInteger(line) && line > 0)
  return isGood && sum(lines) === players ? lines : null
}

/**
 * Who begins, in rows from the goalkeeper to the attack. Everybody has a place: where the formation
 * is no help, four stand in each line.
 */
export function formationRows<T>(formation: string | null | undefined, starters: readonly T[]) {
  const outfield = starters.length - 1
  const lines =
    linesOf(formation, outfield) ?? Array.from({ length: Math.ceil(outfield / 4) }, () => 4)
  let placed = 0
  return [1, ...lines].map((line) => {
    placed += line
    return starters.slice(placed - line, placed)
  })
}
