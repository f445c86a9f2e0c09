type Parts = Record<string, unknown>

const isObject = (value: unknown): value is Parts => typeof value === 'object' && value !== null

/**
 * Gives the known object back for everything that is as it was, down to the parts of what has
 * changed, so that only news is drawn again. Things in a list are known by their id, wherever they
 * stand in it now.
 */
export function keepUnchanged(before: unknown, after: unknown): unknown {
  if (before === after) return before
  if (Array.isArray(before) && Array.isArray(after)) return keepInList(before, after)
  if (isEqual(before, after)) return before
  if (!isObject(before) || !isObject(after) || Array.isArray(before) !== Array.isArray(after)) {
    return after
  }
  const parts = Object.entries(after).map(([key, part]) => [key, keepUnchanged(before[key], part)])
  return Object.fromEntries(parts)
}

function keepInList(before: unknown[], after: unknown[]): unknown[] {
  const idOf = (item: unknown, index: number) => (isObject(item) && item.id) || `at ${index}`
  const known = new Map(before.map((item, index) => [idOf(item, index), item]))
  const kept = after.map((item, index) => keepUnchanged(known.get(idOf(item, index)), item))
  const isSame =
    kept.length === before.length && kept.every((item, index) => item === before[index])
  return isSame ? before : kept
}

/** Compares what can stand in an answer. */
function isEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true
  if (!isObject(a) || !isObject(b) || Array.isArray(a) !== Array.isArray(b)) return false
  const keys = Object.keys(a)
  if (keys.length !== Object.keys(b).length) return false
  for (const key of keys) if (!isEqual(a[key], b[key])) return false
  return true
}
