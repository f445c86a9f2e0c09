import type { Event } from '#/data/records/event'

interface MatchGroup {
  /** Stays the same when the group grows away from the present. */
  key: number
  title: string
  events: Event[]
}

/**
 * Cuts matches into groups of neighbours with the same title. `past` ends and `coming` begins at
 * the present; a match that has just changed sides stands in the past only. One without a title
 * joins the group before it.
 */
export function matchGroups(
  past: readonly Event[],
  coming: readonly Event[],
  titleOf: (event: Event) => string | null,
): MatchGroup[] {
  const seen = new Set<number>()
  const groups: MatchGroup[] = []
  const add = (event: Event, isPast: boolean) => {
    if (seen.has(event.id)) return
    seen.add(event.id)
    const last = groups.at(-1)
    const title = titleOf(event) ?? last?.title ?? '-'
    if (last?.title !== title) {
      groups.push({ key: event.id, title, events: [event] })
      return
    }
    last.events.push(event)
    if (isPast) last.key = event.id
  }
  for (const event of past) add(event, true)
  for (const event of coming) add(event, false)
  return groups
}
