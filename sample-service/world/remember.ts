/** Remembers what was worked out for an object, for as long as that object lives. */
export function remember<K extends object, V>(workOut: (key: K) => V): (key: K) => V {
  const known = new WeakMap<K, { value: V }>()
  return (key) => {
    const found = known.get(key)
    if (found) return found.value
    const value = workOut(key)
    known.set(key, { value })
    return value
  }
}

/** Remembers the answers for the keys asked last, at most `limit` of them. */
export function rememberLast<V>(limit: number, workOut: (key: number) => V): (key: number) => V {
  const known = new Map<number, V>()
  return (key) => {
    const value = known.has(key) ? (known.get(key) as V) : workOut(key)
    known.delete(key)
    known.set(key, value)
    if (known.size > limit) known.delete(known.keys().next().value as number)
    return value
  }
}
